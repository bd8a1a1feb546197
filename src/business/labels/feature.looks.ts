/*
 * Lists the label screens to be shown, each with the props, the career state and the taps that
 * bring out one of its variants. Several screens appear more than once, because they differ by
 * state: the obligations before and after delivery, or the early release with and without
 * 2,000,000 in cash. The states build on the shared SIGNED, DELIVERED and DEAL samples.
 */
import { type Looks, of, when } from '../../../testing/looks';
import { DEAL, DELIVERED, SIGNED } from '../../../testing/showcase/label';

/**
 * The counterpart to the bare 'standard' offer below: this one also brings a new royalty and a new
 * advance.
 */
const PREMIUM = { offerType: 'premium', newRoyalty: 43, newAdvance: 450_000 } as const;

export const looks: Looks = ({ career, songOut, songAhead }) => {
  // Marks just the song ahead as rejected. The others keep their status, and map leaves the
  // career's own list unchanged.
  const turnedDown = {
    ...SIGNED,
    songs: career.songs.map((song) =>
      song.id === songAhead ? { ...song, approvalStatus: 'rejected' as const } : song,
    ),
  };
  const offer = { ...DEAL.offer, extras: [], clause: '', clauseNote: '', baseAdvanceRef: DEAL.offer.advance };
  // Copies the whole label, since replacing it with the flag alone would lose the contract's other
  // fields.
  const lapsed = { label: { ...DELIVERED.label!, renewalMeetingDone: true } };
  return [
    { screen: 'openLabelHub' },
    ...of(songAhead, [
      { screen: 'meetingVerdict', given: turnedDown },
      { screen: 'openAnrRejectionOptions', given: turnedDown },
      { screen: 'contractSigned', props: { offer }, given: SIGNED },
    ]),
    ...when(songOut, [
      { screen: 'negotiateDeal', props: { labelId: 'basement' } },
      { screen: 'negotiateDeal', props: { labelId: 'basement' }, taps: ['Review Contract'] },
      { screen: '_showLabelRejection', props: { labelId: 'predator_records' } },
      { screen: 'openLabelHub', given: SIGNED },
      { screen: 'openContractObligations', given: SIGNED },
      { screen: 'openContractObligations', given: DELIVERED },
      { screen: 'openContractObligations', given: DELIVERED, taps: ['Call Renewal Meeting'] },
      { screen: 'openContractObligations', given: lapsed },
      { screen: 'renewalMeeting', props: { offer: { offerType: 'standard' } }, given: DELIVERED },
      { screen: 'renewalMeeting', props: { offer: PREMIUM }, given: DELIVERED },
      { screen: 'renegotiateContract', given: SIGNED },
      { screen: 'terminateContract', given: SIGNED },
      { screen: 'terminateContract', given: { ...SIGNED, cash: 2_000_000 } },
      { screen: 'requestLabelAdvance', given: SIGNED },
      { screen: 'viewLabelFinancials', given: SIGNED },
      { screen: 'pitchSongToAR', given: SIGNED },
      { screen: 'openLabelPRService', given: SIGNED },
    ]),
  ];
};
