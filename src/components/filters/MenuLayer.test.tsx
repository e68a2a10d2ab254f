import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { createTestApp } from '../../../test/testApp';
import { PlaceContext } from '../../core/screen/contexts';
import { backButton } from '../../platform/backButton/backButton';
import { ChoiceMenu } from './ChoiceMenu';
import { Filters } from './Filters';
import { FilterTabs } from './FilterTabs';
import { MenuLayer } from './MenuLayer';

test('a menu opens from its tab, and closes by a choice, the veil or the back key', () => {
  const pressBack: (() => boolean)[] = [];
  jest.spyOn(backButton, 'listenOver').mockImplementation((handler) => {
    pressBack.push(handler);
    return () => undefined;
  });
  const app = createTestApp();
  const place = app.openScreen();
  const onChange = jest.fn();
  const filters = new Filters({ sort: '推荐' }, onChange);
  const sorts = ['推荐', '价格'];
  const menu = () => (
    <ChoiceMenu
      options={sorts}
      nameOf={(sort) => sort}
      isChosen={(sort) => sort === filters.chosen.sort}
      onPick={(sort) => filters.choose({ sort })}
    />
  );
  render(
    <PlaceContext value={place}>
      <FilterTabs filters={filters} tabs={[{ menu: 'sort', title: '排序' }]} />
      <MenuLayer filters={filters} menus={{ sort: menu }}>
        {null}
      </MenuLayer>
    </PlaceContext>,
  );
  const open = () => fireEvent.press(screen.getByText('排序'));

  open();
  fireEvent.press(screen.getByText('价格'));
  expect(screen.queryByText('价格')).toBeNull();
  expect(filters.chosen.sort).toBe('价格');

  open();
  fireEvent.press(screen.getByLabelText('关闭'));
  expect(filters.open).toBeUndefined();

  open();
  act(() => void expect(pressBack.at(-1)?.()).toBe(true));
  expect(screen.queryByText('推荐')).toBeNull();
  open();
  app.openScreen();
  expect(pressBack.at(-1)?.()).toBe(false);
  expect(onChange).toHaveBeenCalledTimes(1);
});
