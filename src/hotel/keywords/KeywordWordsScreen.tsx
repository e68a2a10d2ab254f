import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../components/bars/NavBar';
import { ChoiceMenu } from '../../components/filters/ChoiceMenu';
import { SideMenu } from '../../components/filters/SideMenu';
import { color } from '../../components/kit/theme';
import { defineScreen } from '../../core/screen/defineScreen';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { readGroups, type WordGroup } from './keywordRows';

type Params = { data: unknown; title: string; type: number; setTradingArea?: (area: { title: string }) => void };

export class KeywordWordsModel {
  groups: WordGroup[] = [];
  current = 0;
  chosen = '';

  constructor(
    private readonly needs: Pick<ScreenContext, 'navigator'>,
    readonly params: Params,
  ) {
    makeModel(this);
    this.groups = readGroups(params.data, params.type);
    this.show(0);
  }

  /** The first word of a group is marked. */
  show(index: number): void {
    this.current = index;
    this.chosen = this.groups[index]?.words[0] ?? '';
  }

  pick(word: string): void {
    this.chosen = word;
    this.params.setTradingArea?.({ title: word });
    this.needs.navigator.popN(2);
  }
}

export const KeywordWordsScreen = defineScreen({
  params: {
    data: (value: unknown) => value,
    title: param.text(),
    type: param.number(),
    setTradingArea: param.callback<(area: { title: string }) => void>(),
  },
  model: (context, params) => new KeywordWordsModel(context, params),
  view: ({ model }) => {
    const { groups, current, chosen, params } = model;
    const words = (
      <ChoiceMenu
        options={groups[current]?.words ?? []}
        nameOf={(word) => word}
        isChosen={(word) => word === chosen}
        onPick={model.pick}
      />
    );
    return (
      <View style={styles.page}>
        <NavBar title={params.title} />
        {params.type === 0 ? (
          words
        ) : (
          <SideMenu whole sections={groups.map(({ title }) => title)} current={current} onSection={model.show}>
            {words}
          </SideMenu>
        )}
      </View>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.card } });
