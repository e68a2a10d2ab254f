/*
 * Lets the guest narrow a hotel list by a district, a zone, a brand or a typed word. The model
 * loads the groups for one city, and the view draws each group as a block of words. A choice goes
 * back through the callbacks in the route's params, after which the screen closes; nothing is kept
 * here. Callbacks the opener left out are skipped.
 */
import { StyleSheet, View } from 'react-native';

import { Scroll } from '../../components/base/Scroll';
import { Icon } from '../../components/base/Icon';
import { Touch } from '../../components/base/Touch';
import { color, room } from '../../components/kit/theme';
import { SearchBar } from '../../components/search/SearchBar';
import { LoadingView } from '../../components/states/LoadingView';
import { FailedView } from '../../components/states/NoDataView';
import { NewHotelBaseUrl } from '../../core/api/hosts';
import { SamsungAreaUrl } from '../../core/api/hotelPaths';
import type { ParamsOf } from '../../core/navigation/routeParams';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import type { ScreenContext } from '../../core/screen/screenContext';
import { makeModel } from '../../core/util/makeModel';
import { asId, asRecords, asText, type Id } from '../../core/util/read';
import { beijing } from '../../hotel/shared/search/hotelCity';
import { WordBlock } from '../../hotel/shared/search/WordBlock';

/**
 * Usually one of the three ids says what the item stands for; `pick` settles which counts when
 * several are filled.
 */
type Item = { title: string; districtId: Id; zoneId: Id; brandId: Id };
type Group = { name: string; icon: string; items: Item[] };

/**
 * The groups and their items keep the order in which the operator sent them.
 */
const readGroups = (data: unknown): Group[] =>
  asRecords(data).map(({ tagTypeName, iconUrl, showData }) => ({
    name: asText(tagTypeName),
    icon: asText(iconUrl),
    items: asRecords(showData).map(({ title, districtId, zoneId, brandId }) => ({
      title: asText(title),
      districtId: asId(districtId),
      zoneId: asId(zoneId),
      brandId: asId(brandId),
    })),
  }));

/** Notices; the button does not say which messages it means. */
const notices = 14;

/**
 * Typed text and loaded groups live here for as long as the screen is open; the opener learns of a
 * choice through `params` alone.
 */
export class AreaPickerModel {
  readonly groups: Loader<Group[]>;
  text = '';

  constructor(
    private readonly needs: ScreenContext,
    private readonly params: Partial<ParamsOf<'samsungArea'>>,
  ) {
    makeModel(this);
    // `||` also catches an empty id, so a screen opened without a city asks for Beijing. The id
    // becomes part of the path, hence `pathSegment`.
    const url = NewHotelBaseUrl + SamsungAreaUrl + pathSegment(params.cityCode || beijing.id);
    this.groups = new Loader(needs, { ask: (api) => api.get(url), read: ({ data }) => readGroups(data) });
  }

  /**
   * The promise is let go on purpose: the view follows `groups.state` and offers a retry when it
   * is "failed".
   */
  start(): void {
    void this.groups.load();
  }

  type(text: string): void {
    this.text = text;
  }

  pick({ districtId, zoneId, brandId }: Item): void {
    const { setDistrict, setZone, setBranch } = this.params;
    // The first filled id wins, in the order district, zone, brand. An item with zone 7 and brand
    // 3 calls `setZone(7)` and nothing else; one without any id just closes the screen.
    if (districtId) setDistrict?.(districtId);
    else if (zoneId) setZone?.(zoneId);
    else if (brandId) setBranch?.(brandId);
    this.needs.navigator.pop();
  }

  /** Without a word, any hotel will do. */
  submit(): void {
    // Spaces at both ends are cut off, and an empty word is passed on too, which lets the opener
    // drop an earlier one.
    this.params.setKeyWord?.(this.text.trim());
    this.needs.navigator.pop();
  }

  openMessages(): void {
    this.needs.navigator.push('veskNotice', { attrId: notices });
  }
}

/**
 * The callbacks are functions handed over by the screen that opened this one; `cityCode` goes
 * through `asId` before the model sees it.
 */
export const AreaPickerScreen = defineScreen({
  params: {
    cityCode: asId,
    setDistrict: param.callback<(id: Id) => void>(),
    setZone: param.callback<(id: Id) => void>(),
    setBranch: param.callback<(id: Id) => void>(),
    setKeyWord: param.callback<(text: string) => void>(),
  },
  model: (context, params) => new AreaPickerModel(context, params),
  // A tapped word comes back as its title and is looked up in its own group, so titles must differ
  // within a group. Group names serve as keys and must differ as well.
  view: ({ model }) => (
    <View style={styles.page}>
      <SearchBar
        placeholder="请输入关键字"
        value={model.text}
        onChangeText={model.type}
        onSubmitEditing={model.submit}
        end={
          <Touch accessibilityLabel="消息" hitSlop={12} onPress={model.openMessages}>
            <Icon name="message-circle" />
          </Touch>
        }
      />
      <Scroll contentContainerStyle={styles.groups} keyboardShouldPersistTaps="handled">
        {model.groups.value?.map(({ name, icon, items }) => (
          <WordBlock
            key={name}
            name={name}
            icon={icon}
            words={items.map(({ title }) => title)}
            onWord={(word) => model.pick(items.find(({ title }) => title === word)!)}
          />
        ))}
        {model.groups.state === 'failed' ? (
          <FailedView refusal={model.groups.refusal} onRetry={() => void model.groups.load()} />
        ) : null}
        <LoadingView isShow={model.groups.state === 'loading'} />
      </Scroll>
    </View>
  ),
});

/**
 * `flexGrow` lets the content fill the page even without groups, which gives the loading and
 * failed views room.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.card },
  groups: { flexGrow: 1, paddingBottom: room.xl },
});
