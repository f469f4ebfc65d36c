import {
  IconName,
  Link,
  Text,
  Timeline,
  TimelineContent,
  TimelineItem,
  TimelineMarker,
  Title,
} from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import { attachText } from './wording.fr';

const text = (name: string) => attachText(`ownerType.notOwner.${name}`);

const steps = [
  { icon: IconName.MOBILE, heading: 'stepOne', content: 'firstDescription' },
  { icon: IconName.PHONE_MISSED, heading: 'stepTwo', content: 'secondDescription' },
  { icon: IconName.PENCIL, heading: 'stepThree', content: 'thirdDescription' },
];

/** How somebody else's line comes to the account. */
export function AttachNotOwner() {
  const openPage = useWebView();
  const params = { uriKey: 'connectLineAbout', title: attachText('titleScreen') } as const;
  return (
    <>
      <Title level="SIX" testId="notOwnerTitle">
        {text('title')}
      </Title>
      <Text level="TWO">{text('description')}</Text>
      <Timeline>
        {steps.map(({ icon, heading, content }) => (
          <TimelineItem key={heading}>
            <TimelineMarker iconName={icon} />
            <TimelineContent heading={text(`timeline.${heading}`)} content={text(`timeline.${content}`)} />
          </TimelineItem>
        ))}
      </Timeline>
      <Link testId="attachLineFaq" onClick={() => void openPage({ params })}>
        {text('connectLineAbout')}
      </Link>
    </>
  );
}
