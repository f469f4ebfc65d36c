import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { NamesAndOrderNotice } from '@/components/errors/NamesAndOrderNotice';
import { CustomSection } from '@/components/layout/CustomSection';
import { Spacer, SpacerSize, TesseraColor } from '@/design/app';

import { AlertHomeError } from '../alerts/AlertHomeError';
import { AfterFirstFrame } from '../components/AfterFirstFrame';
import { BannerAboveLines } from '../components/banners';
import { UnderstandingProfileModal } from '../profile/UnderstandingProfileModal';
import { LostLinesNotice } from './LostLinesNotice';
import { MyLinesSectionTitle } from './MyLinesSectionTitle';
import { useIsAlertError } from './useIsAlertError';

interface GlobalMyLinesSectionProps {
  setIsUnderstandingRightModalVisible: (isVisible: boolean) => void;
}

const GlobalMyLinesSection = observer(function GlobalMyLinesSection({
  setIsUnderstandingRightModalVisible,
}: GlobalMyLinesSectionProps) {
  const isAlertError = useIsAlertError();
  return (
    <CustomSection backgroundColor={TesseraColor.NEUTRAL_FADE} paddingless={['VERTICAL']}>
      <MyLinesSectionTitle
        isAlertError={isAlertError}
        openRightsInfos={() => setIsUnderstandingRightModalVisible(true)}
      />
      <LostLinesNotice />
      <NamesAndOrderNotice spacer={<Spacer size={SpacerSize.THREE} />} />
      <AlertHomeError isAlertError={isAlertError} />
      <BannerAboveLines />
    </CustomSection>
  );
});

/** What stands above the lines' cards. The cards themselves are the rows of the screen's list. */
export function MyLinesSection() {
  const [isExplaining, setExplaining] = useState(false);
  return (
    <>
      <AfterFirstFrame>
        <UnderstandingProfileModal isOpen={isExplaining} onClose={() => setExplaining(false)} />
      </AfterFirstFrame>
      <GlobalMyLinesSection setIsUnderstandingRightModalVisible={setExplaining} />
    </>
  );
}
