import { StyleSheet, View } from 'react-native';

import type { DetailSection } from '../../../components/detail/DetailPage';
import { FailedView } from '../../../components/states/NoDataView';
import { LoadingView } from '../../../components/states/LoadingView';
import { HtmlCard } from '../shared/HtmlCard';
import { Features } from './Features';
import { ParagraphsCard } from './ParagraphsCard';
import type { TourDetailModel } from './TourDetailModel';
import { TripDays } from './TripDays';

/** The parameter's value for the platform's own tours. */
const selfOperated = 10;

/** What there is to read about the chosen journey. Only a text with days has sections to jump to. */
export function textSections({ text, titles, params }: TourDetailModel): DetailSection[] {
  const { value, state, refusal } = text;
  if (!value) {
    const waiting =
      state === 'failed' ? <FailedView refusal={refusal} onRetry={() => void text.load()} /> : <LoadingView isShow />;
    const content = <View style={styles.waiting}>{waiting}</View>;
    if (titles.length === 0) return [{ content }];
    return titles.map((tab, index) => ({ tab, content: index === 0 ? content : <View style={styles.coming} /> }));
  }
  if (value.kind === 'plain') return value.sections.map((section) => ({ content: <HtmlCard {...section} /> }));
  const contents = [
    <Features features={value.features} isSelfOperated={params.selfOperated === selfOperated} />,
    <TripDays days={value.days} />,
    <ParagraphsCard title="费用说明" paragraphs={value.costs} />,
    <ParagraphsCard paragraphs={value.notices} />,
  ];
  return contents.map((content, index) => ({ tab: titles[index], content }));
}

const styles = StyleSheet.create({
  waiting: { height: 280 },
  // So much that the page need not move for want of text.
  coming: { height: 300 },
});
