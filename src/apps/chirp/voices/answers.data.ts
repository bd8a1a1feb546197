/*
 * Holds ready-made comments for shared posts: lists for five well-known accounts, found by handle,
 * and one list for posts by artists. It is plain data, with each row of a template meant as one
 * comment. The texts contain no placeholders, so they have to make sense under any post of the
 * account they belong to. A handle that isn't in the table gives undefined, so a lookup must allow
 * for that.
 */
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { lines } from '../../../data/names';

/**
 * The handles are used as computed keys below, so a changed handle takes its list along. The names
 * inside the texts are typed out, however, and have to be changed by hand. They also differ from
 * the property names here: the texts under chartdata speak of ChartStats, and those under
 * musicenthusiast of Music Vibe. A new comment should use the name that its neighbours use. The
 * handles must differ from each other, because with equal keys the later list would replace the
 * earlier one.
 */
const { popbase, smz, chartdata, musicenthusiast, billboard } = SPECIAL_ACCOUNTS;

/** Comments that people add when they share a post of these well-known accounts, by handle. */
export const ANSWERS: Readonly<Record<string, readonly string[]>> = {
  [smz.handle]: lines`
    @SMZ who hurt you
    @SMZ you're not invited to my birthday again
    @SMZ delete this, my mum follows you
    SMZ is typing. everybody hide
    i read it in the SMZ voice and now i'm upset
    @SMZ sources? a bush? are you the bush?
    can't believe i'm saying this, but SMZ has a point
    @SMZ log off, touch a tree
    the eyes. always the eyes. @SMZ blink
    @SMZ you wrote this with a torch under your chin
    not the popcorn again
    somebody pays @SMZ for this. i do it for free at dinner`,
  [chartdata.handle]: lines`
    @ChartStats and now in football pitches please
    @ChartStats you okay in there? do they let you out?
    i don't understand it, but i trust @ChartStats with my life
    my love language is whatever this is
    @ChartStats round it up, be a friend
    printed this. hung it up. wife asked. couldn't explain
    @ChartStats tell us how you FEEL about it
    reading this to my baby instead of a story. asleep in four seconds
    @ChartStats never misses a comma
    finally some romance on this app
    they counted. of course they counted`,
  [popbase.handle]: lines`
    Pop Zone told me before my own sister did
    @PopZone we know. we were there
    @PopZone do you ever sleep, blink once
    thank you Pop Zone, i'll be late for work now
    saw it here first, pretended at lunch that i hadn't
    @PopZone say it again but slower, i'm old
    the way they just drop it and go
    me, reading Pop Zone in the lift, going up to the wrong floor
    @PopZone who writes these, are they single
    ok but what does it MEAN
    new information has entered my evening`,
  [musicenthusiast.handle]: lines`
    @MusicVibe is there any soup left
    i'd let Music Vibe raise my children
    @MusicVibe stop being nice, i'm on the bus, i'm welling up
    the only account that ever told me to drink water
    @MusicVibe what are you wearing, is it wool. it's wool
    did as i was told. they were right. they're always right
    this post smells of cinnamon
    @MusicVibe can i come and sit in your kitchen
    following them is cheaper than therapy
    everyone else shouts. then there's this`,
  [billboard.handle]: lines`
    @Tally the tie suits you
    read this standing up, it felt polite
    Tally doesn't gossip. Tally informs
    @Tally say lol. just once
    i didn't know a chart could clear its throat
    someone at Tally ironed this sentence
    @Tally thank you, sir or madam
    framed. like a diploma
    when Tally says it, it's true and slightly boring. perfect
    my grandad reads me these over the phone`,
};

/** Comments that people add when they share an artist's post. */
export const ANSWERS_TO_ARTISTS: readonly string[] = lines`
  who gave them the password
  i'm saving this for a bad day
  posting this and just going back to bed. icon
  their manager is running towards the phone right now
  this is why i follow musicians and not banks
  read it twice. laughed once. thought about it all afternoon
  ok this is the best thing on here today
  i'd buy this on a tea towel
  the group chat has a new wallpaper
  somebody check on them, somebody bring cake
  not me replying as if they'd see it
  ten out of ten, would be ignored by them again`;
