import type { Maybe } from '@/core/types/Answered';
import { Slider, SliderItem } from '@/design/app';

import { IneligibilityNotification } from './IneligibilityNotification';
import type { ReasonMessage } from './IneligibilityNotification';

interface IneligibilitySliderProps {
  contractId: Maybe<string>;
  messages?: Maybe<ReasonMessage[]>;
}

/** Why a line's plan can't be changed: one reason, or several side by side. */
export function IneligibilitySlider({ contractId, messages }: IneligibilitySliderProps) {
  if (!contractId || !messages?.length) return null;
  if (messages.length === 1)
    return <IneligibilityNotification contractId={contractId} message={messages[0]} />;
  return (
    <Slider key={contractId} contained showNextSlide>
      {messages.map((message, index) => (
        <SliderItem key={message?.code ?? index}>
          <IneligibilityNotification contractId={contractId} message={message} />
        </SliderItem>
      ))}
    </Slider>
  );
}
