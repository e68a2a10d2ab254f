import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FootSpot, PageFoot } from '../../../components/bars/PageFoot';
import { PrimaryButton } from '../../../components/base/PrimaryButton';
import { BarButton } from '../../../components/detail/BarButton';
import { DetailPage, type DetailSection } from '../../../components/detail/DetailPage';
import { Gallery } from '../../../components/detail/Gallery';
import { room } from '../../../components/kit/theme';
import type { PageShare } from '../../../components/share/PageShare';
import { ShareButton } from '../../../components/share/ShareButton';
import { ShareSheets } from '../../../components/share/ShareSheets';
import { settings } from '../../../core/env/settings';
import { useNavigator } from '../../../core/screen/contexts';
import { callPhone } from '../../../platform/openUrl/openUrl';

type Props = {
  title: string;
  pictures: readonly string[];
  /** Over the lower edge of the pictures. */
  strip?: ReactNode;
  share: PageShare;
  /** What the tour is, its price and dates. */
  head: ReactNode;
  sections?: readonly DetailSection[];
  /** Absent: nothing to book. */
  onBook?: () => void;
  /** No date is offered; the button is pale, but still answers. */
  isPale?: boolean;
  /** Further buttons of the foot. */
  spots?: ReactNode;
};

/** The page of a tour, whoever leads or sells it. */
export const TourPage = observer(function TourPage({
  title,
  pictures,
  strip,
  share,
  head,
  sections = [],
  onBook,
  isPale = false,
  spots,
}: Props) {
  const navigator = useNavigator();
  return (
    <>
      <DetailPage
        title={title}
        top={
          <Gallery pictures={pictures} ratio={0.5} autoplay={4000}>
            {strip}
          </Gallery>
        }
        actions={
          <>
            <ShareButton share={share} />
            <BarButton icon="message-circle" label="消息" onPress={() => navigator.push('VeskNoticePage')} />
          </>
        }
        hasTopButton
        sections={[{ content: <View style={styles.head}>{head}</View> }, ...sections]}
        foot={
          <PageFoot>
            <FootSpot icon="headset" title="咨询" onPress={() => void callPhone(settings.serviceHotline)} />
            {spots}
            <PrimaryButton
              title="开始预定"
              kind={isPale ? 'quiet' : 'main'}
              disabled={!onBook}
              style={styles.book}
              onPress={() => onBook?.()}
            />
          </PageFoot>
        }
      />
      <ShareSheets share={share} />
    </>
  );
});

const styles = StyleSheet.create({ head: { paddingTop: room.m }, book: { flex: 1 } });
