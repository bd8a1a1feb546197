import { names } from './names';

/** Local artists of each country. If a name appears twice, it is chosen twice as often. */
export const NATIVE_ARTISTS = {
  US: names`
    Elliot Marchetti, Scarlet Ardane, Kid Sovereign, Odette Farowe, Sunday Parade, Bennet Ashdown,
    Delfine Monteith, Juliett Maren, Glass Avenue, Isaiah Meriday, Tariqo, Wren Halowick, Harbour Riot,
    Barrel Roll Betty, Bamiseun, Temi Brightside, Mateo Brandvik, Halogenik, Cleo Bonheur, Yara Benoit,
    Camila Ferrow, Grand Marshal Tee, The Copper Wolves, Nicco Ravello, Deacon Knox, Roman Cashmere,
    Ruffus Sterling, Corina Tull, Cosmo Freight, Profesor Brass, Relo Vaughn, Belamy Rue, Jerel Whitlow,
    Nine Lanterns, MC Alder, Penny Arcadia, Jet Marquis, Simone Aderley, Zenobia Wels, Dex Carbon,
    Static Cathedral, Bax Delmar, Quill Dollars, Monet Ambrose, Tinderbox Saints, Dorrian Easterly,
    Brick Holoway, Quincy Lavele, Casius Dell, Marvin Petigrew, Wade Hollister, Tanner Creekmore,
    June Tuckerman, Dusty Lomax, Clint Barlowe, Savannah Pruitt, The Gravel Road Choir, Rhett Calhoun,
    Amir Solace, Tasha Bellweather, Keyon Blu, Nia Sorrento, Damon Lace, Ricky Sapphire, Trap Abernathy,
    Duke Cassava, Lorenzo Stacks, Kobi Marsh, Prince Tallahassee, Elijah Bricktown, Saint Marlon,
    Dre Pennington, Jabari Stonewall, Waylon Prescott, Ruby Dell Hawkins, The Porch Light Sisters,
    King Cypher, Basalt Bakery, Heat Index, Addison Blumenthal`,
  UK: names`
    Elliot Marchetti, Scarlet Ardane, Kid Sovereign, Odette Farowe, Sunday Parade, Bennet Ashdown,
    Delfine Monteith, Juliett Maren, Glass Avenue, Isaiah Meriday, Tariqo, Ruby Kestrel, Hanna Westerlo,
    Femzo, Ayo Lekki, Regie Wharf, Fergus Blackwal, Kemi Rotherhithe, Imogen Tarow, Tamsin Oduya,
    Marz Peckham, Loose Change Leon, Gunnersbury, Bexley Boy, Nine Elms, Trapeze Tony, Deptford Dan,
    K Zino, SE Fifteen, Yardley Grim, P Nightbus, Riko Estates, Poppy Westgate, Posy Abelard,
    Holland Pryce, Mimi Tangerine, Rory Lighthouse, S Dotty, Big Tuppence, Lukewarm Thunder`,
  NG: names`
    Femzo, Ayo Lekki, Bamiseun, Kolawave, Temi Brightside, Chidi Marble, Eko Prince, Mr. Danfo, Ife Sunday,
    Yemi Harmattan, Shola Cruise, Obi Lagosian, Uche Sparkle, Bolu Island, Dami Ovation, Kunle Saxo,
    Ada Palmwine, Adewale Sunset, Bisi Lagoon, Chukwudi Fire, Dunni Coral, Ekene Harmony, Folake Breeze,
    Gbenga Brass, Halima Kaduna, Idowu Talking Drum, Jumoke Gold Dust, Kelechi Anthem, Lanre Vibration,
    Mazi Okpara, Nkem Ovie, Ogechi Silk, Prince Badagry, Remi Calabar, Sunny Onitsha, Tari Delta`,
  ZA: names`
    DJ Mzansi Lux, Thabo Ebony Keys, Sipho Lowveld, Naledi Moonrise, Vusi Log Drum, Jaydee Jozi, Kolawave,
    Eko Prince, Nomvula Township, Sbu Amapiano Jr, Kagiso Midnight, Refilwe Soweto Sky, Egoli Nights,
    Mpho Sandstorm, Kwela Transit, Thandeka Blue Crane, Umlazi Brass, Adewale Sunset, Folake Breeze,
    Sunny Onitsha`,
  BR: names`
    MC Guanabara, Banda Farol, Caju Menezes, Rita Sertaneja, DJ Pipoca, Tainara Luz, Vento Norte,
    Ze do Trovao, Thiago Maresia, Jussara Lima e Sol, Marola Nova, Duda Jangada, Banda Azulejada,
    MC Laranjeira, Quintal do Zeca, Pedro Mandacaru, Lia Pitangueira, Forro da Estacao,
    Os Vizinhos de Cima, Nina Jabuticaba, Tamborim Eletrico, DJ Ladeira, Duda Jangada`,
  JP: names`
    Ao to Kiiro, Asagao Denki, Benten Disco, Daidai Sunset, Enoshima Radio, Furin no Yoru, Ginza Typhoon,
    Hachigatsu no Neko, Iroha Minamori, Jugoya Band, Kagero Line, Komorebi Works, Kuroneko Post,
    Mizutama Rocket, Momiji Tsushin, Nagareboshi 5, Natsume Shiranui, Onigiri Funk, Ponzu Girls,
    Ramune Days, Sanbashi, Shibuya Elevators, Shiroi Tokei, Sora Kazamatsuri, Tanabata Express,
    Tokyo Umbrella Service, Usagi Telegram, Yakisoba Magic, Yuki Hoshigaki, A:MIRA, DAYLILY, PAPER KITE 6,
    MIRRORBALL, YOUTHQUAKE, Yeon Dabi`,
  KR: names`
    A:MIRA, AURELIX, PAPER KITE 6, Baek Seolhwa, CANDELLA, CHROMA9, Cha Eunbyul, D:PARTURE, DAYLILY,
    Doyun Seo, EIGHTFOLD, EVERLIT, G.LASS, Moon Garam, HONEYDROP, Hwarin & The Tigers, JEWELBOX,
    Kang Seobaek Band, LEMONADE CLUB, MIRRORBALL, Yoo Minbyul, TIGERLILAC, NABI:NABI, MARBLE FOX,
    Ryu Haneul, SEVENSEAS, SODA POP CITY, Seo Jinhwa, UNIVERSE 12, VELVETEEN, W.I.L.D.5, XOXIA, YOUTHQUAKE,
    Yeon Dabi, ZEPHYRA`,
  DE: names`
    Heidi Drumcomputer, Falko Regen, Greta Autobahn, Hansa Nacht, Mila Spree, Kiez Kapelle, Doktor Pfeffer,
    Lotte Tresor, Leni Gewitter, Felix Oberon, Mateo Brandvik, Halogenik, DJ Wunderbar, Kaltwasser Nord,
    Frieda Funkloch, Bernd Beton, Nachtbus 7, Die Hinterhofkinder, Elke Elektrisch, Ruhrpott Royal,
    Samtpfote, Juri Halbmond, Karl Kassette, Malin Sturmfrei, Tante Emma Club`,
  FR: names`
    Cleo Bonheur, Felix Oberon, Yara Benoit, Aminata Fleuve, Fatou Lumiere, Bastien Marais-Noir,
    Minuit Moins Dix, Les Parapluies Noirs, Solal Belleville, Maelle Corsaire, Pigalle Plage, Ninon Dulac,
    Yanis Periph, Karim Canal, Les Cousines Germaines, Lison Orage, Marseille Vitesse, Oscar Rive Gauche,
    Rosalie du Nord, Gaspard Bitume, Cabane Electrique, Claude Boreal, Laurier Station`,
  CA: names`
    Marie-Soleil Roy, Gaspard Tremblant, Winnipeg Jo, Kayak Radio, Elliot Marchetti, Scarlet Ardane,
    Kid Sovereign, Wren Halowick, Moose Jaw Disco, Prairie Static, The Toque Brothers, Maple Key Society,
    Rideau Skaters, Yukon Delight, Bay Street Union, Red River Cart Co, Scarborough Bluffs,
    Cabane Electrique, Claude Boreal, Laurier Station`,
  AU: names`
    Wattle Street Band, Darcy Coolibah, Ruby Kestrel, Hanna Westerlo, Harbour Riot, Barrel Roll Betty,
    Lukewarm Thunder, Outback Optimists, Lamington Drive, The Back Verandahs, Jacaranda Jones, Brunswick Tram,
    Cicada Season, Clothesline Heroes, Magpie Weather, Fremantle Doctors, Tassie Devlin, Nullarbor Nights,
    Cockatoo Club, Billie Gumtree, Surfside Sharma`,
};
