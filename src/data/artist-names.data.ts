/*
 * Holds the invented artist names as two flat lists of text, the second of which begins with the
 * whole of the first. A name therefore has the same position in both lists as long as it belongs
 * to the standard ones. The shorter list is also the roster of the default artist pack. Spelling
 * matters beyond display: `isSeveralPeople` reads the grammar from the name, so "Nine Lanterns"
 * and "Hazel and the Postmen" take the plural, while "Glass Avenue" takes the singular.
 */
import { names } from './names';

/**
 * The artists that exist in every career from the start, all invented. Don't change the order: charts and profiles
 * choose artists by position.
 */
export const STANDARD_UNIVERSE = names`
  Elliot Marchetti, Camila Ferrow, Grand Marshal Tee, Scarlet Ardane, Tariqo, Delfine Monteith,
  The Copper Wolves, Nicco Ravello, Kid Sovereign, Odette Farowe, Deacon Knox, Raffaela Cienfuegos,
  Isaiah Meriday, Sunday Parade, Roman Cashmere, Juliett Maren, Ruffus Sterling, Mateo Brandvik,
  Corina Tull, Glass Avenue, Cosmo Freight, Hanna Westerlo, Profesor Brass, Tobena Sky, Relo Vaughn,
  Belamy Rue, Harbour Riot, Jerel Whitlow, Nine Lanterns, Bennet Ashdown, MC Alder, Penny Arcadia,
  Jet Marquis, Halogenik, Simone Aderley, Regie Wharf, Zenobia Wels, Ruby Kestrel, Joaquin del Rayo,
  Dex Carbon, Anika Solvane, Static Cathedral, Tamsin Oduya, Bax Delmar, Imogen Tarow, Klara Voltage,
  Wren Halowick, Adaeze Blue, Quill Dollars, Monet Ambrose, Milla Corrivane, Tinderbox Saints,
  Sixth Terminal, Osaka Dell, Tess Halorane, Dulce Marea, Dorrian Easterly, Soft Meridian, Brick Holoway,
  Stela Quade, Nordlys 88, Fergus Blackwal, Denim Jacoby, Satin Hour, Dalia Crowne, Iron Orchard,
  Kwame Lagoon, Pharoah Lanes, Quincy Lavele, Teo Larkwell, Ozan Kadde, Capitan Barlovento, Zaymonarch,
  Lotti Vespera, Naomi Fonteyne, Barrel Roll Betty, Prism Foundry, Melo Cartwright, Cleo Bonheur,
  Kemi Rotherhithe, Casius Dell, Felix Oberon, Titto Barranca, Sofia Belrose, Hazel and the Postmen,
  Fen Dutch, Matinee Liars, Zuri Kingsway, Jona Everline, Etta Sorrel, Tiko Arden, Marigold Hurst,
  Dead Letter Drivers, Marvin Petigrew, Pale Bicycle, Valerya Quintal, Marengo Twins, Orchid Payphone,
  Tre Magnolia`;

/**
 * The standard names must stay at the front, so that they keep their positions here. They fill 0
 * to 98, and "Tavo Ledger" follows at 99; one more standard name would move him and everyone after
 * him up by one. A new name shifts nobody only at the very end. The headings between the groups
 * are for the reader: spreading joins the groups into one list, which doesn't tell the genre of a
 * name. Spellings that differ slightly, such as "Voltaire Drive" and "VoltaireDrive", are separate
 * entries, and removing one would shift the names behind it.
 */
export const BUILT_IN_ARTISTS: readonly string[] = [
  ...STANDARD_UNIVERSE,
  // Newer rap acts
  ...names`
    Tavo Ledger, Kilowatt Ray, Sincere Dupree, Big Pelican, Otto Valentino, Glockenspiel Gee,
    Dante Overcoat, Marcel Bricks, Peso Hendry, Flaco Winters, Rome Delancey, Gravy Boyd, Cutler Dane,
    Gage Rollins, Lil Tundra, Hazmat Henny, Tyrell Oxford, Donnie Astrolabe, Slick Vernon, Papi Almond,
    Juke Madrigal, Kane Velour, Boogie Tremont, Skip Lafayette`,
  // Afrobeats and Amapiano
  ...names`
    Femzo, Ayo Lekki, Bamiseun, Kolawave, Temi Brightside, Chidi Marble, DJ Mzansi Lux, Thabo Ebony Keys,
    Sipho Lowveld, Naledi Moonrise, Eko Prince, Mr. Danfo, Ife Sunday, Yemi Harmattan, Shola Cruise,
    Vusi Log Drum, Obi Lagosian, Jaydee Jozi, Uche Sparkle, Bolu Island, Dami Ovation, Kunle Saxo,
    Busi Velvet, Mandla Grooves, Ada Palmwine`,
  // UK drill and grime
  ...names`
    Marz Peckham, Loose Change Leon, Gunnersbury, Bexley Boy, Nine Elms, Trapeze Tony, Deptford Dan,
    K Zino, SE Fifteen, Yardley Grim, P Nightbus, Riko Estates, Cass Hackney, Ledge Tower, Sir Oyster,
    Hush Barking, Mitch Overground, Femi Ends, Kairo Southgate, Lady Croydon`,
  // Latin and reggaeton
  ...names`
    Baby Canela, Don Malecon, Kiko Arroyo, Brisa Montero, El Nene Marte, Santi Bahia, Chuy Cordillera,
    Luz Caribe, Neto Palmera, Jhonny Ceniza, Rosalba Vientos, Tigre Manso, Ivy Cocotera, Randy Marfil,
    Karla Tormenta`,
  // R&B, soul and alternative
  ...names`
    Indigo Ferris, Solomon Greer, Velvet Ramirez, Kehinde Moss, Tyra Lowell, Brandt Ellison,
    Mahogany Pierce, Summer Okafor, Langston Wyle, Sienna Duvall, Otis Merriweather, Desmond Ivory,
    Coco Lavender, Giselle Truman, Malik Ferncliff, Rhea Stanton, Julian Moncrieff, Nadia Blumfeld`,
  // Pop and alternative pop
  ...names`
    Lorna Brightwell, Poppy Westgate, Posy Abelard, Holland Pryce, Mimi Tangerine, Rory Lighthouse,
    Tallulah Finch, Ivo Castell, Saoirse Bellew, Bonnie Telegraph, Freya Lindqvall, Margot Sweeting,
    Ansel Brightling, Clementine Royce, Dot Cavendish, Ottilie Sparkes`,
  // Hip-hop and trap
  ...names`
    Ricky Sapphire, Trap Abernathy, Duke Cassava, Lorenzo Stacks, Kobi Marsh, Prince Tallahassee,
    Jimmy Zirconia, Vinny Eastside, Maestro Murdock, Sauce Delacroix, Bando Whitaker, Moe Diesel,
    Ike Fontaine, Skyy Ransom, Chop Delaney, Remy Fortuna, Cash Tolliver, Tank Ferreira, Uno Galveston,
    Dolo Kingston, Hollis Trey, Geno Platinum, Lefty Montrose, Vick Sanford, Marcus Overtime, Big Homer,
    Tone Alabaster`,
  // Next-generation pop
  ...names`
    Emmeline Frost, Lux Amarone, Tate Willoughby, Ivy Castellane, Rosie Nightingale, Harper Quillfeather,
    Zola Pemberton, Nell Fairweather, Jules Octavia, Birdie Malone, Astrid Holmgaard, Cosima Blythe,
    Mabel Starling, Kit Rosewarne, Leonie Valmont, Piper Montague, Sylvie Arnault, Ophelia Grantham,
    Romy Castle, Edie Summerfield, Luca Merino, Daphne Oakes, Cherry Lockett, Bea Santorini, Minnie Graves,
    Tilly Vanderberg, Talulah Finch, Harriet Blaze, Gwen Topanga, Isolde Rayner`,
  // Rising hip-hop
  ...names`
    Elijah Bricktown, Saint Marlon, Dre Pennington, Jabari Stonewall, Mister Cardigan, Quanzo,
    Rashad Foxglove, Boardwalk Hank, Big Zeke Tulsa, Jaylen Saffron, Corner Store Cole, Nine-to-Five Nate,
    Omari Blackbird, Taz Monterey, Free Throw Freddy, Kofi Manhattan, Khalil Windsor, Porter Blaise,
    Desi Fairfax, Rico Tangiers, Lamont Neptune, Zeb Crenshaw, Ezra Potholes, Tek Mavericks,
    Skinny Vanderbilt, Ghost Pepper Paul, Darius Mink, Sky Ransom, Suave Bernard, Hakeem Overpass`,
  // K-pop and J-pop
  ...names`
    LUMIN8, Starling Nine, CRYSTALLEAF, MAJORI, HALO:ON, Haneul J, BLOOMIX, ECLIPTIC, AXYZ, Mirai Signal,
    Tokimeki Parade, Hoshi no Kaidan, Aoi Tsukuda, SAKURANOMICS, RE:VERSO, Moonlit Academy, TENDR,
    GLASSHOUSE 5, Kaito Shirasagi, Umi to Densha, POLARIA, Dalbit Radio, VIVANTE, SUPERTIDE, MAZE7,
    Neko Telephone, Harajuku Motors, Yozora Club, Jiho Vale, Rin Amagasa`,
  // Drill and dark rap
  ...names`
    Vandal Creed, Grave Shift, Nocturne Slim, Kold Harbor, Crow Baptiste, Omen Willis, Midnight Marcus,
    Wraith Dawson, Chalkline, Smoke Ellery, Vex Moreau, Blackout Benny, Ashes Delgado, Havik Pine,
    Lurk Sinclair, Hollow Theo, Jinx Corbett, Murk Donovan, Grimshaw Lee, Feral Winslow`,
  // Indie and dream pop
  ...names`
    Slow Ferries, Lavender Motel, The Quiet Swimmers, Moth Season, Wool Harbour, Milk Thistle Choir,
    Tapes from Tuesday, Peach Observatory, Faint Applause, Nightbus Lullaby, Kitchen Astronauts,
    Lake Person, The Postcard Years, Saltwater Typists, Ghost Tennis, Amber Escalator,
    Sleepy Cartographers, Ferns in Winter, Half Moon Laundry, Tiny Cathedral`,
  // EDM and electronic
  ...names`
    Kasper Lindholt, Voltaire Drive, Subwoofer Sam, Miro Kessel, Arctic Circuit, Pixel Monsoon,
    Luka Strobe, Anders Falke, Magnitude Six, Noisemaker Nils, Aurora Grid, Silk Machine, Juno Castillon,
    Oskar Blitz, Ibiza Lawyers, Ultramarine Dept, Delta Sequence, Cyan Motorway, Bram Veldhoven,
    DJ Paprika, Sven Kilometer, Low Orbit Social, Vapor Ministry, Ines Tempelhof, Boris Lumen,
    Solar Elevator, Gridlock Disco, Max Overdub`,
  // Afropop and highlife
  ...names`
    Efua Sunrise, Kojo Bamboo, Osei Trumpets, Abena Wax, Nana Kwesi Palms, Awurama, Aminata Fleuve,
    Sekou Balafon, Mariama Ndar, Kofi Ahenfie, Yaa Guitar, Adjoa Blooms, Papa Dakar, Chioma Satin,
    Emeka Brasswind, Ngozi Parade, Ibrahim Savane, Selasi Wave, Dela Volta, Oumar Kora, Ama Cantonments,
    King Adinkra, Fatou Lumiere`,
  // Country and Americana
  ...names`
    Wade Hollister, Tanner Creekmore, June Tuckerman, Dusty Lomax, Clint Barlowe, Savannah Pruitt,
    The Gravel Road Choir, Rhett Calhoun, Maybelle Sikes, Bo Thackery, Harlan Teague, Cody Wainright,
    Georgia Blackwood, Earl Tennant, Whiskey Chapel, Jolene Prewitt, Cheyenne Rudd, Hank Dunaway,
    Sawyer Millsap, Tallgrass Revival`,
  // New-generation R&B
  ...names`
    Amir Solace, Tasha Bellweather, Keyon Blu, Nia Sorrento, Damon Lace, Elle Marchand, Tory Lamplight,
    Leon Velasco, Aria Fontenot, Miles Truelove, Noelle Carver, Andre Silkwood, Yara Benoit, Cairo Jameson,
    Imani Rosewood, Terrell Monsoon, Lyric Alston, Dara Winfield, Quinton Amour, Sasha Temple,
    Ezekiel Rosehill, Phoebe Marrakesh`,
  // Rock, metal and alternative
  ...names`
    Feral Parliament, Thunder Librarians, Sister Gasoline, The Broken Umpires, Cobalt Serpent, Ruin Valley,
    The Zipper Kings, Anvil Sunday, Black Mustard, Wrecking Ballet, Nails for Breakfast, Kerosene Prom,
    Doom Picnic, Leviathan Motel, Marrow Street, Electric Pilgrims, Rust Basilica, Vulture Academy,
    Gravel Mouth, Sons of Tuesday, Ox and Lantern`,
  // The rest of the world
  ...names`
    Abelone, Ilmari Koski, Vesterbro, Tatum Oyelaran, Pilar Sotomayor, Bexar County Kid, Ondine Marsh,
    Castor Bellini, Yevgeny Snow, Lindiwe Starr, Marguerite Sung, Tomasz Wrona, Emre Bosphorus, Defne Ada,
    Kostas Meltemi, Ruxandra Pop, Zoltan Vig, Priyanka Sol, Arjun Monsoon, Devika Rain, Bollywood Greg,
    Kabir Tanpura, Siti Melati, Bayu Samudra, Linh Dao Khe, Mekong Evening, Nok Siamese, Jasmin Manila,
    Boyet Santelmo, Aroha Tui, Tane Southerly, Billabong Ruth, Koa Driftwood, Leilani Drum, Kayak Radio,
    Marie-Soleil Roy, Gaspard Tremblant, Etienne Lachance, Winnipeg Jo, Halifax Harbor Band, Xiomara Paz,
    Lautaro Pampa, Malbec Social, Ines Aconcagua, Wara Illimani, Quena Dorada, Thiago Maresia,
    Jussara Lima e Sol, MC Guanabara, Banda Farol, Caju Menezes, Rita Sertaneja, DJ Pipoca, Tainara Luz,
    Vento Norte, Ze do Trovao, Sorley Glen, Ceilidh Riot, Gwenllian Hale, Aoife Tidewater, Padraig Moon,
    Tove Midsommar, Sigrun Fell, Bjarki Tel, Nils Holmen, Kaisa Aalto-Ray, Maarja Tamm, Jurgis Amber,
    Oksana Dnipro, Bohdan Vyshnya, Katya Samovar, Milos Dunav, Jelena Plava, Goran Talas, Vlado Kiosk,
    VoltaireDrive, Fiorella Monti, Gianni Vespucci, Donatella Funk, Paolo Autostrada, Vesuvio Sud,
    Chiara Lampedusa, Amalia Tejo, Ruivo do Porto, Azulejo, Iker Bidasoa, Montserrat Roca, Lola Alpargata,
    Bulerias Club, Heidi Drumcomputer, Jodelkid, Wiener Blau, Falko Regen, Greta Autobahn, Hansa Nacht,
    Jonas Wedding, Mila Spree, Kiez Kapelle, Doktor Pfeffer, Lotte Tresor, Leni Gewitter, Noor Shamal,
    Tariq Oud, Yasmin Barada, Sahar Qanun, Omar Fayoum, Layal Cedar, Ziri Tafsut, Amazigh Nine,
    Samira Atlas, Wanjiru Rift, Baraka Matatu, Neema Zanz, Juma Boda, Tigist Injera Club, Dawit Entoto,
    Mulatwa, Ntombi Drakens, Koos Karoo, Lerato Highveld, Tendai Mbira, Chipo Zambezi, Rufaro Jacaranda,
    Maputo Girls, Luanda Express, Wattle Street Band, Darcy Coolibah, Kirra Longshore, Bondi Accountants,
    Mullumbimby Sound`,
];
