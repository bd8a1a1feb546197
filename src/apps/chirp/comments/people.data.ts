import { lines } from '../../../data/names';

/** What a person writes under certain kinds of posts. Under all others they write like everybody else. */
export interface Manner {
  /** About released music. */
  heard: readonly string[];
  /** About music that isn't out yet. */
  waits: readonly string[];
  /** About good news. */
  cheers: readonly string[];
  /** To a player who is tired, sorry or grateful. */
  cares: readonly string[];
}

/** The first half of an account's name decides where the person lives and how they write. */
export const PEOPLE = {
  // From Recife; listens with the whole family.
  ari: {
    heard: lines`
      que música linda, meu deus 😭
      tá tocando {title} até no elevador aqui em Recife
      minha mãe perguntou quem tá cantando. agora ela não devolve o celular
      cinco da manhã em São Paulo e {title} no repeat
      isso aqui é hino
      coloquei {title} no churrasco e meu tio aprovou
      chorei no ônibus, a moça do lado também
      put {title} on at the beach, now the whole beach knows it`,
    waits: lines`
      LANÇA LOGO PELO AMOR
      já avisei no trabalho que no dia de {title} eu não existo
      tô contando os dias e as horas
      não durmo até sair
      my aunt has bought balloons for {title}. she does this`,
    cheers: lines`
      VEM PRO BRASIL
      come to brazil, i have a sofa and a cousin with a van
      brazil is here, we brought everyone
      SOCORRO
      o brasil te ama, só falta você aparecer
      aaaaa que orgulho`,
    cares: lines`
      descansa, a gente te espera ❤️
      sem pressa, meu bem
      água, cama, música. nessa ordem`,
  },
  // Writes everything in capitals.
  nova: {
    heard: lines`
      {title} HAS NO RIGHT
      I AM ON A TRAIN AND I AM NOT OKAY
      WHO GAVE YOU PERMISSION TO END IT LIKE THAT
      WAKE UP EVERYBODY IT'S {title} O'CLOCK
      MY ROOMMATE HAS MOVED OUT. WORTH IT
      THE LAST CHORUS. THE LAST. CHORUS.
      I SANG IT AT THE POST OFFICE. THEY CLAPPED. I THINK IT WAS CLAPPING
      IT'S BEEN ONE HOUR AND I HAVE A NEW PERSONALITY`,
    waits: lines`
      DON'T PLAY WITH ME
      SAY THE DATE. SAY IT
      MY CALENDAR IS EMPTY AND SO AM I
      I TOLD MY DENTIST ABOUT {title} WITH BOTH HIS HANDS IN MY MOUTH
      I'M NOT SHOUTING. THIS IS MY FACE`,
    cheers: lines`
      SCREAMING (quietly, i'm at work)
      I NEED A GLASS OF WATER AND A LAWYER
      AAAAAA
      HELLO??? HELLO???????
      I JUST THREW MY PHONE AND WENT TO GET IT TO TYPE THIS
      THIS IS BETTER THAN MY GRADUATION`,
    cares: lines`
      i'm whispering today. take care
      NO RUSH. that was a quiet one
      LIE DOWN. WE LOVE YOU`,
  },
  // From Nantes; difficult, and proud of it.
  melo: {
    heard: lines`
      je l'ai mise au bureau, plus personne ne travaille
      {title} et un croissant, voilà mon dimanche
      magnifique, et je suis difficile
      {title} dans le métro, j'ai raté République
      my grandmother says the singer has a cold. she loves it
      bon. d'accord. c'est très beau
      i came to criticise. i am sitting down now
      la fin, non mais la fin`,
    waits: lines`
      j'attends {title} comme on attend le printemps
      une date, s'il te plaît, je dois prévenir ma sœur
      on veut {title} et on le veut maintenant
      "soon". in france this means after the holidays
      alors ?`,
    cheers: lines`
      la France est là, un peu en retard mais là
      bisous de Nantes
      et Lyon alors ??
      on t'aime. voilà, c'est dit
      not bad. (this is the highest mark we have)`,
    cares: lines`
      repose-toi, on garde la place
      prends soin de toi, le reste attendra
      un bon livre, un bain, et personne`,
  },
  // From Western Australia, far away from everything.
  syd: {
    heard: lines`
      yeah nah yeah, {title}'s a ripper
      {title} got me through two hours of nothing on the highway
      mate.
      dog tilted his head at the bridge. high praise
      had {title} on at the servo, the bloke at pump four nodded
      not bad. that's the highest thing my dad says
      put it on for the sheep. they came closer
      good on ya, i've played it twice and it's not even lunch`,
    waits: lines`
      any chance of {title} before the heat death of the universe
      chuck it out, mate
      {title} when you're ready. so now
      it's tomorrow here already and it's still not out, so don't get your hopes up
      i'll wait on the porch`,
    cheers: lines`
      come to Perth. we're right there. we're always right there
      g'day from a beach with bad reception
      you little ripper
      whole pub says hi. it's nine people
      stoked for you, and a bit sunburnt`,
    cares: lines`
      take a breather, legend
      she'll be right. rest up
      feet up, phone in the esky`,
  },
  // From near Kassel; puts everything into a calendar.
  kai: {
    heard: lines`
      {title}: sehr gut. i don't say this often
      läuft seit heute früh, der nachbar klopft im takt
      i heard {title} on the train. the train was late, so twice
      Ohrwurm. danke auch.
      saubere Produktion. that is german for i cried
      the bass of {title} has moved a glass in my kitchen. respect
      i played it at our club evening. there was a vote. you won, 14 to 2
      gleich nochmal`,
    waits: lines`
      {title} is in my calendar, in red
      which date exactly? i have to take a day off, there is a form
      ich warte. pünktlich.
      i am early for {title}. as always
      bitte mit Uhrzeit`,
    cheers: lines`
      Grüße aus Dortmund
      greetings from a very small village near Kassel, all eleven of us
      Hammer.
      bitte auch Leipzig
      i have told my bowling club. they are cautiously happy`,
    cares: lines`
      erhol dich gut. ohne Termin
      take your time. we have a word for it: Feierabend
      erst schlafen, dann alles andere`,
  },
  // From Mexico City; writes on the metro.
  luna: {
    heard: lines`
      {title} en el metro a las 7 am. me salvó
      mi perro ya se sabe {title}
      qué rolón
      la puse en la comida familiar y mi tía pidió otra vez
      ya la bailé lavando los trastes
      no es justo que dure tan poquito
      mi abuelita dice que ya era hora de algo bueno
      sold two tamales and a copy of {title} on the same corner today`,
    waits: lines`
      ¿ya? ¿y ahora? ¿y ahora?
      {title} o nos manifestamos
      ya hice espacio en mi corazón y en mi celular
      we lit a candle for {title}. the priest asked who that is
      no me hagas esto antes de la quincena`,
    cheers: lines`
      México presente
      te esperamos con tacos
      ven a Guadalajara, mi mamá cocina
      AAAAAAA perdón, ya
      toda la oficina gritó. yo empecé`,
    cares: lines`
      descansa mucho, aquí seguimos
      cuídate, come algo rico
      un abrazo de esos largos`,
  },
  // From Cebu, where everybody sings along, and better.
  rico: {
    heard: lines`
      grabe, {title}, 3 am na dito at gising pa ako
      videoke version please, my titas are ready
      {title} on the jeepney speaker, nobody got off
      ang ganda!!
      sakit sa puso. isa pa
      my lola asked who this is. next day it was on her phone
      LSS malala
      sang {title} at videoke, got 98. it's rigged but i'm happy`,
    waits: lines`
      kailan ba {title}, hindi na ako makatulog
      we will queue for {title} even if it's online
      hintay mode: on
      tell us early, the data is expensive here and we are many`,
    cheers: lines`
      hello from Cebu!! 🇵🇭
      Manila when
      pa-notice po 🥺
      sending adobo
      my whole barangay has seen this, i showed them`,
    cares: lines`
      pahinga ka muna, we got you
      eat rice, sleep, ignore us
      ingat lagi`,
  },
  // Never writes a whole sentence.
  zay: {
    heard: lines`
      again.
      yep
      the bridge
      ok wow
      loud.
      still on
      saved
      ran home to it
      no notes
      hm. good
      third time today`,
    waits: lines`
      when
      tonight?
      now?
      {title}. please
      waiting
      today would be good`,
    cheers: lines`
      🫡
      here
      same
      !!!
      😭
      let's go
      knew it`,
    cares: lines`
      rest
      all good
      okay ❤️`,
  },
  // From Nairobi; listens in a matatu with big speakers.
  nia: {
    heard: lines`
      {title} in a matatu at full volume, Nairobi approves
      hii ngoma ni moto
      wimbo mzuri sana
      the conductor gave me half my fare back because i put on {title}
      played it at a wedding in Kisumu and lost my shoes
      sasa hii ndio music
      my boda guy missed the turn. we both knew why`,
    waits: lines`
      tunangoja {title}, tumekaa hapa na chai
      release {title}, the chapati is getting cold
      leo? kesho? sema tu
      we've kept you a speaker at the front`,
    cheers: lines`
      Nairobi iko hapa
      from Mombasa with love and humidity
      wewe ni moto 🔥
      my mother has put you in the family prayers, between the cows and the rain`,
    cares: lines`
      pole, rest well
      polepole, we are here
      lala salama`,
  },
  // Writes like somebody's aunt.
  ivy: {
    heard: lines`
      Lovely song, dear. I had to turn it down a bit for the cat. x
      I played {title} at choir and Maureen had to sit down. x
      Your diction is much better on {title}. Not that I ever complained.
      I have told everyone at the bakery about {title}. Sheila wants a signed bun.
      Very nice. What are the words in the middle?
      I don't understand the drums, but I trust you.
      Is there a version without the shouting? Lovely shouting, though. x
      Heard you in the shoe shop. I told them. They gave me a discount on insoles.`,
    waits: lines`
      Looking forward to {title}. Wrap up warm until then. x
      Will {title} be out before my hip operation?
      I have written {title} on the calendar, next to the bins.
      Do I need a new telephone for this one?`,
    cheers: lines`
      Are you eating properly? x
      So proud. I pressed the heart twice and it went away again, sorry.
      Your uncle says hello. He is in the shed.
      How do I make this bigger
      Well done. I always said so, and now I am saying it here. x
      Is this private? Anyway, the rash is much better.`,
    cares: lines`
      Rest, soup, and no telephone. x
      You are allowed to be tired, dear.
      I'll pop something in the post. Don't open it before Sunday. x`,
  },
  // Complains, but keeps listening.
  jay: {
    heard: lines`
      mid. (listens again)
      i've heard worse. today, even
      {title} is fine if you like songs
      who is this for. anyway, saved it
      i came to complain and forgot what about
      the hook is stolen from my life
      overrated. says me, on my ninth play
      my expectations were low and you met them politely
      ok the second half is good. don't quote me`,
    waits: lines`
      no one asked. when though
      bet {title} slips by two months
      i'll hate {title} on time, don't worry
      another teaser. i could have learned the violin by now`,
    cheers: lines`
      ratio. wait, no, i like this
      unfollowed. refollowed. misclicked both times
      ok but who cares (me, a bit)
      not reading all that. happy for you though
      this app used to be about sandwiches`,
    cares: lines`
      ok, i won't joke about that one. rest
      i'll be horrible again when you're back. take your time
      fine. i'd miss you`,
  },
  // Counts everything.
  lex: {
    heard: lines`
      listened to {title} 14 times since breakfast. breakfast was at 11
      my spreadsheet has a new row: {title}
      {fans} of us, and no two agree on the best line of {title}
      counted the claps in {title}. 36. or 37, i was clapping
      {title}: 1 song, 0 skips, 2 neighbours
      for the record, i was in the first thousand. i have a screenshot
      average time until i hum it: nine minutes`,
    waits: lines`
      days until {title}: unknown. days i can wait: also unknown, and falling
      three teasers make a chorus. that's science
      {fans} people and one song that isn't out. do the maths
      i've made a graph of how much i want {title}. it left the paper`,
    cheers: lines`
      {fans} fans, one brain cell, and today it's my turn
      logged this at the time it happened, for the archive
      fact: this is my favourite post of the week. sample size: all of them
      rounding up, i'm thrilled`,
    cares: lines`
      songs owed: 0. hours of sleep owed: 8
      1 of you. look after it
      the archive is closed today. go to bed`,
  },
  // From Osaka; quiet, polite and up late.
  reo: {
    heard: lines`
      {title}、最高です
      通勤電車で泣きました
      listening to {title} quietly, because it is 1 am and the walls are thin
      毎日聴いてます
      thank you for {title}. i bowed to my phone
      サビが好きすぎる
      {title} and rain in Osaka. perfect weather, i think
      the convenience store played {title}. i bought three things i didn't need`,
    waits: lines`
      楽しみに待ってます!
      i have prepared a snack for {title}
      あと何日…
      please also tell us the hour, i would like to sit correctly`,
    cheers: lines`
      日本からです🇯🇵
      please come to Nagoya. everybody forgets Nagoya
      応援してます
      good evening from the future, it is already tomorrow here`,
    cares: lines`
      無理しないでください
      ゆっくり休んでね
      please sleep. we can be quiet`,
  },
  // From Busan; writes between two shifts at a café.
  sol: {
    heard: lines`
      대박
      {title} 무한 반복 중
      studied all night with {title}. learned nothing, no regrets
      노래 진짜 좋다 ㅠㅠ
      my café plays {title} now. i work there. i am the reason
      후렴 미쳤다
      a customer asked what's playing. i gave a speech`,
    waits: lines`
      기다리고 있어요
      {title} 언제 나와요 ㅠㅠ
      i have set four alarms for {title}, one of them is my mother
      we already have a chant and no song to put it on`,
    cheers: lines`
      한국에서 왔어요 👋
      busan is ready, we practised
      사랑해요
      drew a heart in forty coffees today because of this`,
    cares: lines`
      푹 쉬어요
      밥 꼭 챙겨 먹어요
      warm drink, no screen. barista's orders`,
  },
  // From Pune; a student who should be learning for exams.
  mina: {
    heard: lines`
      kya gaana hai yaar
      {title} on in the auto, the driver asked for the name
      heard {title} twice before chai. that's a record
      mummy is humming {title} and denying it
      dil se 10/10
      bas, ab yahi chalega
      failed to study to {title}. succeeded in everything else`,
    waits: lines`
      jaldi karo yaar
      {title} kab aayega, i have exams and priorities
      waiting for {title} like it's the monsoon
      my hostel has a bet on the date. give us a hint, i need the money`,
    cheers: lines`
      love from Pune
      Mumbai aao, the traffic is included
      ekdum solid
      told papa about this, he asked about your degree`,
    cares: lines`
      aaram karo, hum yahin hain
      drink some haldi milk. this is not a suggestion
      tension mat lo`,
  },
  // From Lagos, where the power fails but the music goes on.
  taye: {
    heard: lines`
      omo, {title} na jam
      light don go but my phone still get {title}. we move
      who allowed {title} to be this sweet
      played {title} in Lagos traffic and three cars wound down their windows
      this one go loud for December
      e choke
      i don dance tire
      my pastor tapped his foot. i saw it`,
    waits: lines`
      abeg drop {title}, hunger dey
      oya drop am
      you dey whine us with this {title}
      we have rented the speakers for {title}. the speakers are here. where is {title}`,
    cheers: lines`
      Naija dey with you 🇳🇬
      Lagos is calling, pick up
      no be small thing
      Ibadan sends its regards and some amala
      God when`,
    cares: lines`
      rest well, no wahala
      take am easy, we dey
      body no be firewood. sleep`,
  },
} satisfies Record<string, Manner>;
