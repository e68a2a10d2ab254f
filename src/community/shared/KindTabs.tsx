import { TabBar, tabLook } from '../../components/tabs/TabBar';

type Tab = { name: string; kind: number };
type Props = { tabs: readonly Tab[]; kind: number; onChoose: (kind: number) => void };

/** The kinds of posts, above their list. Until one is chosen the first counts. */
export function KindTabs({ tabs, kind, onChoose }: Props) {
  return (
    <TabBar
      labels={tabs.map(({ name }) => name)}
      activeTab={Math.max(
        0,
        tabs.findIndex((tab) => tab.kind === kind),
      )}
      goToPage={(index) => onChoose(tabs[index]!.kind)}
      look={tabLook}
    />
  );
}
