import { BaseUrl } from '../../core/api/hosts';
import { ExplainCardDetailUrl } from '../../core/api/mainPaths';
import { pathSegment } from '../../core/request/reply';
import { defineScreen } from '../../core/screen/defineScreen';
import { Loader } from '../../core/screen/Loader';
import { param } from '../../core/screen/params';
import { asRecord, asText, asTexts } from '../../core/util/read';
import { RightPage } from '../shared/RightPage';
import { TextCard } from '../shared/TextCard';

/** What one card is about. */
export const CardNotesScreen = defineScreen({
  params: { cardId: param.text() },
  model: (context, { cardId }) =>
    new Loader(context, {
      ask: (api) => api.get(`${BaseUrl}${ExplainCardDetailUrl}/${pathSegment(cardId)}`),
      read: ({ data }) => {
        const { header, title, intro, text } = asRecord(data);
        return { header: asText(header), title: asText(title), intro: asTexts(intro), notes: asTexts(text) };
      },
    }),
  view: ({ model }) => (
    <RightPage loader={model} title={model.value?.header ?? ''}>
      {({ title, intro, notes }) => (
        <>
          <TextCard title={title} lines={intro} />
          <TextCard title="备注" lines={notes} />
        </>
      )}
    </RightPage>
  ),
});
