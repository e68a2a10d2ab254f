import { AppText } from '../../../components/base/AppText';
import { AutoHeightImage } from '../../../components/pictures/AutoHeightImage';
import { LoadFrame } from '../../../components/states/LoadFrame';
import { BaseUrl, BaseUrlWithoutApp } from '../../../core/api/hosts';
import { getHelperMsgDetailUrl } from '../../../core/api/mainPaths';
import { getActiveMessageDetailUrl } from '../../../core/api/mainRootPaths';
import { pathSegment } from '../../../core/request/reply';
import { defineScreen } from '../../../core/screen/defineScreen';
import { Loader } from '../../../core/screen/Loader';
import { param } from '../../../core/screen/params';
import { asRecord, asText, type Json } from '../../../core/util/read';
import { Article } from '../../shared/Article';

const readHead = ({ data }: Json) => {
  const { titel, createdAt, name, content } = asRecord(data);
  return { title: asText(titel), notes: [asText(createdAt), asText(name)], content };
};

/** A message of the assistant: words and a picture. */
export const HelperMessageScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrl + getHelperMsgDetailUrl, { msgId: id }),
      read: (reply) => {
        const { content, ...head } = readHead(reply);
        const { text, img } = asRecord(content);
        return { ...head, text: asText(text), picture: asText(img) };
      },
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="消息详情">
      {({ text, picture, ...head }) => (
        <Article {...head}>
          <AppText size="body" style={{ marginBottom: 16 }}>
            {text}
          </AppText>
          {picture ? <AutoHeightImage source={picture} style={{ width: '100%' }} /> : null}
        </Article>
      )}
    </LoadFrame>
  ),
});

/** A message about an activity, written as a page. */
export const ActivityMessageScreen = defineScreen({
  params: { id: param.text() },
  model: (context, { id }) =>
    new Loader(context, {
      ask: (api) => api.get(BaseUrlWithoutApp + getActiveMessageDetailUrl + pathSegment(id)),
      read: (reply) => {
        const { content, ...head } = readHead(reply);
        return { ...head, html: asText(content) };
      },
    }),
  view: ({ model }) => (
    <LoadFrame loader={model} title="消息详情">
      {(message) => <Article {...message} />}
    </LoadFrame>
  ),
});
