import { useLive } from '../../ui/use-live';
import { Carpet, GalaResult, Preparation } from './gala-pages';
import { given, planned } from './party';
import { PartyResult, Planner } from './party-pages';
import { tonight } from './record';
import { SocialHub } from './social-hub';

/** The artist's social life: the evening that is on, a party that is being planned, or everything there is. */
export function EventsView() {
  const party = useLive(planned);
  const result = useLive(given);
  const here = tonight();
  if (here?.night.stage === 'invited') return <Preparation event={here.event} />;
  if (here?.night.stage === 'carpet') return <Carpet {...here} />;
  if (here) return <GalaResult {...here} />;
  if (party) return <Planner party={party} />;
  return result ? <PartyResult {...result} /> : <SocialHub />;
}
