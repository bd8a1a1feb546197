/*
 * Lists what a player might do on Chirp, as ideas that can be tried out on a career. Each idea is
 * a function that looks at the current state and returns either what to do or nothing, when it
 * does not apply right now. Building an idea only chooses a post, a text or an option. The change
 * happens when its tap is called, and that runs the same functions as the app. Some ideas also
 * carry a price, or a mark that they are done once.
 */
import type { Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { CHIRP_BANNED_WORDS } from '../../common/banned-words';
import { isPlayerPost } from '../../common/posts';
import { chance, pick, whole } from '../../core/chance';
import { state } from '../../core/state';
import { submitChirpPoll } from './compose/poll';
import { publishXPost } from './compose/publish';
import { publishQuote } from './compose/quote';
import { publishChirpReply } from './compose/reply';
import { cvtScheduleChirp } from './compose/schedule';
import { topics } from './compose/topics';
import { activateChirpBlue, BLUE, cancelChirpBlue } from './earning/chirp-blue';
import { toggleChirpMonetization } from './earning/monetisation';
import { chirpInteract, toggleChirpBookmark } from './feed/react';
import { FAKE_COMMUNITIES } from './groups/communities.data';
import { communityOf, fillCommunity, OWN, toggleJoinCommunity } from './groups/community';
import {
  checkCanFound,
  FOUNDING,
  finalizeCommunity,
  growCommunity,
  PROMOTION,
  submitCommunityPost,
  toggleRestriction,
} from './groups/own-community';
import { BOOST, confirmChirpPostBoost } from './options/boost';
import { chooseOption, deleteChirpPost, optionsOf, toggleChirpMute } from './options/post-options';
import { toggleXFollow } from './profile/follow';
import {
  deactivateChirpAccount,
  reactivateChirpAccount,
  toggleChirpAutoPost,
} from './settings/account-settings';
import { BLUE_TICK, claimChirpGoldTick, purchaseChirpVerification } from './settings/badges';
import { submitChirpAppeal } from './suspension/appeal';
import { chirpStartFromScratch } from './suspension/suspend';
import { cvtApplyChirpModeration, cvtToggleChirpComments } from './thread/moderate';
import { cvtLikeChirpComment, cvtSubmitChirpCommentReply } from './thread/respond';

/** Players read about this many of the newest posts. */
const READ = 60;

/**
 * Only the newest posts are looked at, and there may be none of the wanted kind. The result can
 * therefore be undefined, and the ideas below check for that before they offer a tap.
 */
const postOf = (whose: 'player' | 'others') =>
  pick(state.posts.slice(0, READ).filter((post) => isPlayerPost(post) === (whose === 'player')));

const SAID = ['Tonight!', 'Who is awake?', 'New era, new me', 'Thank you for everything', 'I am tired'];

/**
 * The list of sayings is never empty, so there is always one to pick.
 */
const saying = () => pick(SAID)!;

/**
 * A result of undefined, null or false means that the idea is not possible now. That is why many
 * entries begin with a condition followed by && and the object.
 */
export const choices: Ideas = {
  'write a post': () => {
    const { tag } = pick(topics())!;
    return { on: tag, tap: () => publishXPost({ text: saying(), tag, picture: picture() }) };
  },
  'post a slur': () => {
    const [slur] = CHIRP_BANNED_WORDS;
    // A coin toss holds this idea back about half of the time, since such posts can cost the
    // player the account.
    return chance(0.5) && { tap: () => publishXPost({ text: `You ${slur}`, tag: '' }) };
  },
  'ask for the account back': () => state.chirpBanned && { tap: () => submitChirpAppeal('I am sorry.') },
  'begin a new account': () => state.chirpPermaBanned && { tap: chirpStartFromScratch },
  'plan a post': () => {
    const { tag } = pick(topics())!;
    return { on: tag, tap: () => cvtScheduleChirp({ text: saying(), tag }, whole(1, 8)) };
  },
  'ask the audience': () => {
    const poll = { question: saying(), choices: ['Yes', 'No', 'Maybe'], weeks: whole(1, 4) };
    return { tap: () => submitChirpPoll(poll) };
  },
  'react to a post': () => {
    const post = postOf('others');
    // The reaction is chosen before it is known whether there is a post. That works because the
    // functions read the id only when they are called, and the return below hands one out only if
    // a post was found.
    const react = pick([
      () => chirpInteract('like', post!.id),
      () => chirpInteract('repost', post!.id),
      () => toggleChirpBookmark(post!.id),
      () => toggleXFollow(post!.handle),
      () => toggleChirpMute(post!.handle),
    ]);
    return post && { on: post.handle, tap: react };
  },
  'answer a post': () => {
    const post = postOf('others');
    return post && { on: post.handle, tap: () => publishChirpReply(post.id, saying()) };
  },
  'quote a post': () => {
    const post = postOf('others');
    return post && { on: post.handle, tap: () => publishQuote(post.id, saying()) };
  },
  'look after a post': () => {
    const post = postOf('player');
    // The options depend on the post, so they are asked for only once there is one. If it offers
    // none, the idea is dropped as well.
    const option = post && pick(optionsOf(post));
    return post && option && { on: option.label(post), tap: () => chooseOption(option, post.id) };
  },
  'delete a post': () => {
    const post = postOf('player');
    return post && { on: post.text, isOnce: true, tap: () => deleteChirpPost(post.id) };
  },
  'boost a post': () => {
    const post = postOf('player');
    const tap = () => confirmChirpPostBoost(post!.id);
    return post && { on: post.text, price: BOOST, isOnce: true, tap };
  },
  'write under an own post': () => {
    const post = postOf('player');
    // The reply goes to one of the comments under the post. With no comments this is undefined,
    // and the text is sent without naming one.
    const to = pick(post?.chirpComments ?? [])?.id;
    return post && { on: post.text, tap: () => cvtSubmitChirpCommentReply(post.id, saying(), to) };
  },
  'look after the comments': () => {
    // Posts of anyone are taken here, not just the player's. Those with an empty list of comments
    // are left out like those without a list.
    const post = pick(state.posts.slice(0, READ).filter(({ chirpComments }) => chirpComments?.length));
    const comment = pick(post?.chirpComments ?? []);
    if (!post || !comment) return;
    // The post and the comment are both known from here on, so these functions need no checks of
    // their own. Moderation picks one of three actions at random.
    const tap = pick([
      () => cvtLikeChirpComment(post.id, comment.id),
      () => cvtApplyChirpModeration(post.id, comment.id, pick(['pin', 'hide', 'restrict'])),
      () => cvtToggleChirpComments(post.id),
    ]);
    return { on: post.text, tap };
  },
  'join a community or leave it': () => {
    const { id, name } = pick(FAKE_COMMUNITIES)!;
    return { on: name, tap: () => toggleJoinCommunity(id) };
  },
  'found a community': () => {
    // The check comes first and is part of the tap, so it sees the state at that moment. If it
    // throws, no community is made.
    const tap = () => {
      checkCanFound();
      finalizeCommunity('Tide Pool', picture());
    };
    return { price: FOUNDING, isOnce: true, tap };
  },
  'look after the own community': () => {
    const own = communityOf(OWN);
    // The first function uses the community without a check, which holds because the next line
    // offers a tap only if the player has one.
    const tap = pick([() => fillCommunity(own!), () => submitCommunityPost(saying()), toggleRestriction]);
    return own && { tap };
  },
  'pay for members': () => state.myCommunity && { price: PROMOTION, tap: growCommunity },
  'subscribe to Chirp Blue': () => ({ price: BLUE, isOnce: true, tap: activateChirpBlue }),
  'end Chirp Blue': () => chance(0.3) && { tap: cancelChirpBlue },
  'earn with ads, or not': () => ({ tap: () => toggleChirpMonetization(chance(0.8)) }),
  'buy the blue tick': () => ({ price: BLUE_TICK.price, isOnce: true, tap: purchaseChirpVerification }),
  'claim the gold tick': () => ({ tap: claimChirpGoldTick }),
  'let the game post, or not': () => ({ tap: toggleChirpAutoPost }),
  'put the account away': () => chance(0.05) && { tap: deactivateChirpAccount },
  'come back to Chirp': () => state.chirpDeactivated && { tap: reactivateChirpAccount },
};
