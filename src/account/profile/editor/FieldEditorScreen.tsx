/*
 * Turns the route's params into an editor and draws the page that fits it. `openEditor` gives a
 * title, a request state and a `page` tag paired with a model; the screen draws the bar and the
 * loading view for every kind, and `Page` picks the body by the tag.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';

import { NavBar } from '../../../components/bars/NavBar';
import { color } from '../../../components/kit/theme';
import { LoadingView } from '../../../components/states/LoadingView';
import { defineScreen } from '../../../core/screen/defineScreen';
import { param } from '../../../core/screen/params';
import { CertificatePage } from './CertificatePage';
import { openEditor, type Editor } from './editors';
import { InviterPage } from './InviterPage';
import { MobilePage } from './MobilePage';
import { RegionPage } from './RegionPage';
import { TextPage } from './TextPage';

/** Edits one item of the profile, which the opener names. */
export const FieldEditorScreen = defineScreen({
  params: { type: param.text(), mobile: param.text(), refreshData: param.callback<() => void>() },
  model: openEditor,
  // The loading view sits in the inner view, next to the page and outside the bar.
  view: ({ model }) => (
    <View style={styles.page}>
      <NavBar title={model.title} />
      <View style={styles.page}>
        <Page editor={model} />
        <LoadingView isShow={model.request.isRequesting} />
      </View>
    </View>
  ),
});

const Page = observer(function Page({ editor }: { editor: Editor }) {
  // The tag narrows the type of `editor.model`, so each page gets the model it expects. A new kind
  // needs a case here; 'none' leaves just the bar above an empty page.
  switch (editor.page) {
    case 'text':
      return <TextPage model={editor.model} />;
    case 'region':
      return <RegionPage model={editor.model} />;
    case 'certificate':
      return <CertificatePage exit={editor.model} />;
    case 'mobile':
      return <MobilePage model={editor.model} />;
    case 'inviter':
      return <InviterPage model={editor.model} />;
    case 'none':
      return null;
  }
});

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: color.page } });
