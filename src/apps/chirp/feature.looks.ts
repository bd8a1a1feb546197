/*
 * Names the screens of Chirp to be shown for a given career, each with the props, taps and state
 * that it needs. A fixed set comes first. The entries that act on a post follow and depend on the
 * id of the career's first post, which is undefined if there are no posts. The last two sets hang
 * on songOut and its opposite, so they are meant for different careers.
 */
import { type Looks, of, when } from '../../../testing/looks';

/**
 * State shared by the two suspended looks. Each spreads it and adds what sets it apart: two
 * strikes in one, the permanent ban in the other.
 */
const SUSPENDED = { chirpBanned: true, chirpBanWeek: 1, chirpBanDuration: 4 };

/**
 * Taps are given in the order in which they lead to the page, so the settings entry repeats the
 * path to the profile first.
 */
export const looks: Looks = ({ career, songOut }) => [
  { screen: 'app Chirp' },
  { screen: 'app Chirp', taps: ['Explore'] },
  { screen: 'app Chirp', taps: ['Groups'] },
  { screen: 'app Chirp', taps: ['Alerts'] },
  { screen: 'app Chirp', taps: [{ exactly: 'Home' }, 'Your profile'] },
  { screen: 'app Chirp', taps: [{ exactly: 'Home' }, 'Your profile', 'Chirp settings'] },
  { screen: 'openCommunityDetail', props: { id: 'popheads' } },
  { screen: 'openXCompose' },
  { screen: 'openChirpPollComposer' },
  { screen: 'openChirpEditProfile' },
  { screen: 'renderChirpCreatorStudio' },
  { screen: 'openChirpBlueModal' },
  { screen: 'openChirpVerificationModal' },
  { screen: 'openChirpGoldTickModal' },
  { screen: 'openChirpSilverVerifyModal' },
  { screen: 'confirmChirpDeactivation' },
  ...of(career.posts[0]?.id, [
    { screen: 'cvtOpenChirpComments' },
    { screen: 'openPostOptions' },
    { screen: 'openChirpPostBoost' },
    { screen: 'openPostInteractions' },
    { screen: 'startQuotePost' },
    { screen: 'cvtOpenChirpModeration' },
    { screen: 'openChirpReply' },
  ]),
  ...when(songOut, [
    { screen: 'app Chirp', given: { chirpWhiteMode: true }, taps: [{ exactly: 'Home' }, 'Your profile'] },
    { screen: 'openXUserList', props: { type: 'followers', handle: 'NovaReyes' } },
    { screen: 'openCommunityDetail', props: { id: 'my' } },
  ]),
  ...when(!songOut, [
    { screen: 'app Chirp', given: { chirpDeactivated: true } },
    { screen: 'app Chirp', given: { ...SUSPENDED, chirpStrikes: 2 } },
    { screen: 'app Chirp', given: { ...SUSPENDED, chirpPermaBanned: true } },
    { screen: 'openChirpAppeal' },
    { screen: 'chirpPolicyWarning', props: { warning: 1 } },
    { screen: 'chirpAppealDecided', props: { isApproved: true, appeal: 1 } },
    { screen: 'chirpAppealDecided', props: { isApproved: false, appeal: 3 }, given: { chirpStrikes: 2 } },
    { screen: 'cvtOpenChirpSchedule', props: { text: 'Friday.', tag: '' } },
    { screen: 'promptCreateCommunity', given: { cash: 5_000 } },
    { screen: 'openCommunityPost' },
    { screen: 'manageCommunitySettings' },
  ]),
];
