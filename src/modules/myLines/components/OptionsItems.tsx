import { ContentSize, Slider, Spacer, SpacerSize } from '@/design/app';
import { useWebView } from '@/screenHelpers/webPages/useWebView';

import type { Contract } from '../models/Contract';
import type { LineOption } from '../types';
import { t } from '../wording.fr';
import { ErrorBox } from './ErrorBox';
import { LinesError } from './LinesError';
import { OptionSlide } from './OptionSlide';

interface OptionsItemsProps {
  contract: Contract;
  contractOptions: LineOption[];
  /** The line has more options than these, which failed. */
  hasLostOptions?: boolean;
}

/** The options that a line has, side by side. */
export function OptionsItems({ contract, contractOptions, hasLostOptions }: OptionsItemsProps) {
  const openPage = useWebView();
  const { id, isErrorOptions, isKubo } = contract;
  if (isErrorOptions || (hasLostOptions && contractOptions.length === 0)) return <LinesError />;
  if (contractOptions.length === 0) return <ErrorBox hasErrorOnOptions={false} />;

  function open({ idOffer }: LineOption) {
    if (!id) return;
    const title = t('modules.myLines.options.optionsWebviewTitle');
    void openPage({
      params: isKubo
        ? { title, uriKey: 'faiOptions', uriParams: { id } }
        : { title, uriKey: 'go2option', uriParams: { contractId: id, n_offre: idOffer ?? '' } },
    });
  }

  return (
    <>
      {hasLostOptions && (
        <>
          <LinesError />
          <Spacer size={SpacerSize.THREE} />
        </>
      )}
      <Slider
        key={id ?? 'none'}
        contentSize={ContentSize.LARGE}
        doted={contractOptions.length > 1}
        showNextSlide
      >
        {contractOptions.map((option, index) => (
          <OptionSlide key={`${option.idOffer}${index}`} option={option} onClick={() => open(option)} />
        ))}
      </Slider>
    </>
  );
}
