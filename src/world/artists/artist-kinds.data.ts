/** First names of women among the invented artists and label staff. Names that end with "a" are also taken for women's. */
export const WOMEN = `
  abelone abilene addison adaeze adjoa aisha alice amparo amy annie aoi aoife ashley astrid baby baek barrel barrel-roll bea beatrix bernadette
  billabong billie birdie bisi bonnie brielle busi carlene carol cassidy celeste cha chantal charmaine cherry cheyenne chipo chloe
  clementine cleo coco colette coralie daisy daphne darlene defne delfine delphine dot dulce dunni eboni edie elke elle ellie eloise emily emmeline
  esther evangeline eve evie farah fatou fern folake freya frieda gata gigi giselle grace grimey gwen gwenllian haneul harper harriet hazel heidi
  ida imani imogen indigo ines ingrid isolde ivy jane jasmin jolene jolie josephine jules juliet juliett jumoke june juno
  kate keiko kelsi kemi kenzie kim lacey lacy lady layal leilani leni leonie lerato lily lindiwe linh lison lotte
  lotti lucy lux luz lyric mabel maelle mahogany malin margot marguerite marie-soleil marigold marisol marlene marnie
  mary maybelle mimi mindy minnie mireille miss monet montserrat mpho naledi naomi natsume nell ngozi ninon noemi nok noelle noor northbound ntombi odette
  ogechi ondine ottilie ottoline peggy penny phoebe pilar piper polly poppy posy queen quynh refilwe rin rocio romy rosalee rosalie rose
  rosie roxanne roxie ruby rufaro sabre sade sahar saoirse savannah scarlet scarlett seo shanelle shelby signe sigrun simone siti solenne stevie
  summer sylvie tallulah talulah tamsin temi tess thandeka tigist tilly tove tyra valerie velvet vesper wanjiru wren
  wynetta yasmin yeon yoo yuki yuleisy yvette zainab zoe zuri zurii`;

/** Exceptions: men whose first name ends with "a". */
export const MEN = `
  baraka beta dela emeka ezra gbenga ilia joshua juma koa kola kwabena luca luka mandla nana noah osaka osakadell papa
  shola sosa tobena tobenna`;

/** First names that fit women and men. */
export const ANYBODY = 'alex avery casey devon emery jamie kit morgan quinn riley robin';

/**
 * First words of band names. If a single artist's name begins in the same way, the whole name of the band is listed.
 */
export const BANDS = `
  accidental amazigh anvil ao arctic asagao avalon azulejo badminton barrio basalt bay bayou beeper benten black bondi
  borough borrowed botanik boys brimstone bronx brunswick bulerias cabane cassette cathedral ceilidh chrome cicada
  clothesline cobalt cockatoo coffeehouse colour concrete copenhagen crimson cyan daidai dalbit dead dead-letter delta
  dial-up diesel doom double dragonfly driftwood dutch egoli elbow electric emerald enoshima faint ferns fig fjord
  flannel flip forro fortress fremantle frosted furin ginza glass goodbye granite gridlock hachigatsu haircuts
  half halifax hammer hansa harajuku harbour harmony heat hexagon highway hoshi ibiza imaginary iron iron/orchard jam
  jericho judah jugoya kagero kaltwasser kayak kerosene kiez kilohertz kitchen knitwear komorebi kontrast kuroneko kwela
  lake lamington laurier leviathan library lightning low luanda lukewarm maas magnitude magnolia malbec mammoth maple
  maputo marengo marrow marseille matinee mekong milk minuit mirai mizutama momiji moonlit moose moth mullumbimby
  nachtbus nagareboshi nails neck neko nightbus nightferry nine no nordlys nordlys88 nullarbor onigiri orchid oslo
  outback overdue ox ozark pale paper patchcord peach pigalle pigeon pixel polygon ponzu prairie prism prismfoundry
  purple quiet quintal rainy ramune red rhinestone rideau ringtone roller rotterdam ruhrpott ruin rust saltwater
  samtpfote sanbashi satin scarborough scarecrow second shelltoe shibuya shiroi silk silver sixth sleepy slow soft
  softmeridian solar solenoid sons starling static steel stonecold stroboscopia sunday sundayparade tallgrass tamborim
  tanabata tangerine tante tapes third thunder tinder tinderbox titan tokimeki tokyo tornado ultramarine umbrella umi
  umlazi usagi valentine vanilla vapor velour vento vesterbro vesuvio voltaire voltairedrive vulture warlock wattle
  weekday whiskey wiener wild windowsill wool wrecking yakisoba yard yozora yukon zebra zodiac zurich`;

/**
 * Bands that are listed by their whole name, because their first word is not among those in
 * `BANDS`. For some, the first word alone would even point elsewhere: "Velvet" is listed in
 * `WOMEN`, and "Aurora" ends with "a", which also counts as a woman's name. Adding such a word to
 * `BANDS` instead would affect every single artist whose name begins with it, so a new band with
 * an ambiguous first word belongs here.
 */
export const BAND_NAMES = [
  'Amber Escalator',
  'Aurora Grid',
  'Denim Sunday',
  'Feral Parliament',
  'Ghost Tennis',
  'Grave Shift',
  'Gravel Mouth',
  'Lavender Motel',
  'Magpie Weather',
  'Midnight Foundry',
  'Sister Gasoline',
  'Tiny Cathedral',
  'Velvet Forklift',
];
