import { NavBar } from '../../components/bars/NavBar';
import { CardList } from '../../components/lists/CardList';
import { pictures } from '../../components/kit/pictures';
import { color } from '../../components/kit/theme';
import { LoadFrame } from '../../components/states/LoadFrame';
import { NoDataView } from '../../components/states/NoDataView';
import { CardTabs } from '../../components/tabs/CardTabs';
import { defineScreen } from '../../core/screen/defineScreen';
import { CommissionModel } from './CommissionModel';
import { DrawnRow, EarnedRow } from './EntryRows';
import { SummaryCard } from './SummaryCard';

export const CommissionScreen = defineScreen({
  model: (context) => new CommissionModel(context),
  view: ({ model }) => (
    <LoadFrame loader={model.summary} bar={<NavBar title="我的佣金" />} backgroundColor={color.page}>
      {(summary) => (
        <CardList
          pager={model.entries}
          header={<SummaryCard summary={summary} isAsking={model.asking.busy} onDraw={() => void model.withdraw()} />}
          head={<CardTabs labels={['收入明细', '提现明细']} active={model.tab} onPress={model.choose} />}
          indent={model.tab === 0 ? 68 : 16}
          empty={<NoDataView image={pictures.emptyIcon} text="暂无数据" />}
          renderRow={(entry) => (entry.isDrawn ? <DrawnRow entry={entry} /> : <EarnedRow entry={entry} />)}
        />
      )}
    </LoadFrame>
  ),
});
