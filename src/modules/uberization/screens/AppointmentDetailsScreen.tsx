import { useTraces } from '@/screenHelpers/tags/useTraces';

import { OverlapBottomBox } from '../components/details/OverlapBottomBox';
import { OverlapHeaderBox } from '../components/details/OverlapHeaderBox';
import { VisitHero } from '../components/VisitHero';

/** A visit that is still to come. All that it shows is from the notice: nobody misses what the vendor fails to tell. */
export function AppointmentDetailsScreen() {
  useTraces('AppointmentDetailsScreen');
  return (
    <VisitHero>
      <OverlapHeaderBox />
      <OverlapBottomBox />
    </VisitHero>
  );
}
