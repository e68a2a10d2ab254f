import { color } from '../kit/theme';
import { TabBar, tabLook, type TabLook } from './TabBar';
import type { TabBarGift } from './TabView';

type Named = { name: string };
type PageBar = TabBarGift & { tabNames: readonly Named[]; tabNamesNum?: number };
type NamesBar<Name> = Omit<TabBarGift, 'tabs'> & { tabNames: readonly Name[] };
type IconBar = TabBarGift & {
  tabNames: readonly string[];
  tabIconNames: readonly (number | string)[];
  selectedTabIconNames: readonly (number | string)[];
};

const { text, activeText } = tabLook;
const names = (tabs: readonly Named[]) => tabs.map(({ name }) => name);

const boldUnderline: TabLook = {
  height: 40,
  scrolls: true,
  text,
  activeText,
  underline: 'fifth',
  row: { backgroundColor: color.card, borderBottomWidth: 0.5, borderBottomColor: color.line },
};
const underline: TabLook = { ...tabLook, height: 40, scrolls: true };
const plain: TabLook = { height: 30, text, activeText };
const divided: TabLook = { height: 43, margin: 24, text, activeText, dividers: true };
const ruledDivided: TabLook = { ...divided, rule: true, row: { backgroundColor: color.card } };
const icon: TabLook = {
  height: 49,
  text: { fontSize: 12, fontWeight: 'bold', color: color.hint },
  activeText: { fontSize: 12, fontWeight: 'bold', color: color.accentText },
  pressedOpacity: 0.8,
  row: { backgroundColor: color.card, boxShadow: '0 2px 6px rgba(0,0,0,0.1)' },
};

/** These two make a tab for each page, so each page needs a name. */
const pageLabels = ({ tabs, tabNames }: Pick<PageBar, 'tabs' | 'tabNames'>) =>
  tabs.map((tab, index) => tabNames[index]?.name ?? tab);

export function BoldUnderlineScrollTabBar({ tabs, tabNames, tabNamesNum, ...bar }: PageBar) {
  return <TabBar {...bar} labels={pageLabels({ tabs, tabNames })} counted={tabNamesNum} look={boldUnderline} />;
}

export function UnderlineScrollTabBar({ tabs, tabNames, tabNamesNum, ...bar }: PageBar) {
  return <TabBar {...bar} labels={pageLabels({ tabs, tabNames })} counted={tabNamesNum} look={underline} />;
}

export function PlainTabBar({ tabNames, activeTab, goToPage }: NamesBar<string>) {
  return <TabBar activeTab={activeTab} goToPage={goToPage} labels={tabNames} look={plain} />;
}

export function DividedTabBar({ tabNames, activeTab, goToPage }: NamesBar<Named>) {
  return <TabBar activeTab={activeTab} goToPage={goToPage} labels={names(tabNames)} look={divided} />;
}

export function RuledDividedTabBar({ tabNames, activeTab, goToPage }: NamesBar<string>) {
  return <TabBar activeTab={activeTab} goToPage={goToPage} labels={tabNames} look={ruledDivided} />;
}

export function IconTabBar({ tabs, tabNames, tabIconNames, selectedTabIconNames, activeTab, goToPage }: IconBar) {
  return (
    <TabBar
      activeTab={activeTab}
      goToPage={goToPage}
      labels={tabs.map((tab, index) => tabNames[index] ?? tab)}
      icons={tabs.map((_, index) => (index === activeTab ? selectedTabIconNames : tabIconNames)[index])}
      look={icon}
    />
  );
}
