import { lines } from '../../../data/names';
import type { Regular } from './happenings';

/** People from all over the world who post on Chirp every week, about music and their own lives. */
export const REGULARS: readonly Regular[] = [
  {
    name: 'Auntie Bev',
    handle: 'auntie_bev',
    says: {
      playing: lines`
        Heard "{title}" in the shoe shop. Bought the shoes. Is that how it works?
        Someone's car went past with "{title}" on and my geraniums shook. Lovely tune though.
        The girl at the chemist says "{title}" is by {artist}. I said I know, dear, I'm on Chirp.
        "{title}" again at aqua aerobics. Pauline lost a float.
        What does {artist} mean in the second bit of "{title}"? No rude answers please.
        Does anybody know if "{title}" comes on cassette? Asking for my car.
        I hummed "{title}" at the bank and the young man gave me a pen.`,
      takesTop: lines`
        So {artist} [is|are] number one now. I had only just learned the name of the last one.
        Congratulations to {artist}. Is it a prize or just a list?`,
      fall: lines`
        Poor {artist}. From {from} to {rank}. Has anyone rung the mother?
        "{title}" has gone down a bit. So has my conservatory.`,
      entry: lines`There is a new one called "{title}". I like the name. We had a caravan with that name.`,
      albumTakesTop: lines`Bought "{title}" for my nephew. He says no one buys albums. He kept it though.`,
    },
  },
  {
    name: 'pete',
    handle: 'pete',
    says: {
      playing: lines`
        "{title}". again.
        yep. "{title}".
        {artist}. that's the post
        "{title}" on. phone off
        still "{title}"
        not now. "{title}"
        ok "{title}" is good
        "{title}" 🚿`,
      takesTop: lines`
        called it
        #1. fair`,
      holdsTop: lines`
        again.
        {weeks} weeks. ok`,
      entry: lines`
        oh hello #{rank}
        #{rank}? good`,
      fall: lines`
        #{rank}. ouch
        down. it happens`,
      albumTakesTop: lines`good album`,
      closeRace: lines`{gap}. lol`,
    },
  },
  {
    name: 'Gustavo do 402',
    handle: 'gu_do_402',
    says: {
      playing: lines`
        o vizinho do 401 botou "{title}" às seis da manhã. eu ia reclamar, mas é boa
        "{title}" no ônibus lotado e por três minutos ninguém pisou no meu pé
        "{title}" tá na fila do pão, na farmácia e na minha cabeça
        descobri que o porteiro canta "{title}" melhor que eu
        não sei a letra de "{title}", canto assim mesmo
        "{title}" às duas da manhã. o prédio inteiro sabe
        lift broken, fourth floor, "{title}" on every landing. i live here by choice`,
      takesTop: lines`
        {artist} em primeiro!! ganhei um refrigerante do meu primo
        {artist} no topo e eu no quarto andar sem elevador`,
      entry: lines`#{rank} pra {artist}, o churrasco é por minha conta (mentira)`,
      fall: lines`"{title}" caiu {places} posições e aqui no prédio ninguém ligou, segue tocando`,
      albumTakesTop: lines`ouvi "{title}" inteiro limpando a casa. limpei duas vezes`,
    },
  },
  {
    name: 'Tunde For Now',
    handle: 'tundefornow',
    says: {
      playing: lines`
        "{title}" don enter danfo. conductor dey collect money on beat
        generator off, "{title}" on. my neighbours dey enjoy free of charge
        i play "{title}" for my barber, now my hairline dey rush
        {artist} sabi this work
        three hours for Third Mainland Bridge, "{title}" forty-one times. no regret
        who go explain "{title}" to my landlord
        the DJ play "{title}" for the wedding and the bride forget the groom small`,
      takesTop: lines`
        {artist} don collect number one from {rival}. no be fight, na work
        number one don change hand. {artist}, bring rice`,
      entry: lines`see "{title}" for #{rank}. e don happen`,
      fall: lines`"{title}" fall reach #{rank}. e go be`,
      albumTakesTop: lines`"{title}" na the album. carry go`,
    },
  },
  {
    name: 'Inés sin pausa',
    handle: 'ines_sinpausa',
    says: {
      playing: lines`
        puse "{title}" en el asado y hasta el humo bailaba
        el kiosquero tiene puesto "{title}" todo el día. le compré chicles para escuchar el final
        che, "{title}", qué hermosura
        terapia hoy: hablamos de {artist} cuarenta minutos
        "{title}" en el colectivo y de golpe soy la protagonista
        no me pregunten por qué lloré en la verdulería. sonaba "{title}"
        my flatmate is learning spanish from me and english from "{title}". send help`,
      takesTop: lines`
        {artist} número uno y mi abuela preguntando quién es. abuela, por favor
        cambió el número uno y yo sigo con la misma ropa`,
      entry: lines`"{title}" en el #{rank}. lo dije yo, lo dijo mi perro`,
      fall: lines`"{title}" bajó {places} puestos. en mi casa no`,
      albumTakesTop: lines`"{title}" de principio a fin y el mate frío`,
    },
  },
  {
    name: 'Lothar S.',
    handle: 'lothar_hoert',
    says: {
      playing: lines`
        I have heard "{title}" three times today, at 8:10, 12:30 and 17:05. It is best at 12:30.
        My wife says "{title}" is too loud. I have checked. It is not.
        "{title}" by {artist}: no complaints. My neighbour has one, but not about the song.
        Mülltonnen rausgebracht, dabei "{title}". Empfehlung.
        The station announced "{title}" with the wrong name. I wrote a letter. They have apologised.
        Schönes Lied, "{title}". Es hört rechtzeitig auf.
        I tried to whistle "{title}". The dog sat down.`,
      takesTop: lines`
        {artist} an der Spitze. I have updated the list on the fridge.
        {rival} abgelöst. Ordnungsgemäß.`,
      holdsTop: lines`
        Week {weeks}. The list on the fridge needs no change.
        Still the same number one. This saves paper.`,
      fall: lines`"{title}": minus {places}. That is steep, but within what is allowed.`,
      entry: lines`New at #{rank}: "{title}". Noted.`,
    },
  },
  {
    name: 'ミカ',
    handle: 'mika_kikoeru',
    says: {
      playing: lines`
        雨。"{title}"。以上。
        "{title}" on the first train. nobody looks up, but seven feet move
        コンビニで"{title}"が流れて、アイスを選ぶのに五分かかった
        my cat comes home when i play "{title}". before, i had to call
        夜の"{title}"はずるい
        i don't speak at work and i don't speak at home, but "{title}" i sing
        {artist}さん、ありがとう`,
      takesTop: lines`{artist}、1位おめでとうございます`,
      entry: lines`"{title}" #{rank}!! ケーキ買います`,
      fall: lines`"{title}"、ゆっくり休んで`,
      albumTakesTop: lines`"{title}" from the first song, lights off, tea. please don't ring`,
    },
  },
  {
    name: 'Jhun Videoke',
    handle: 'jhun_videoke',
    says: {
      playing: lines`
        added "{title}" to the videoke machine. the street has not slept
        "{title}" scores today: 71, 84, 99. the 99 is my lola
        brownout sa amin pero alam na ng buong kanto ang "{title}", so tuloy
        grabe, pati aso umaalulong sa "{title}"
        kuya sang "{title}" for his ex. the ex scored it. 60
        {artist}, may utang [ka|kayo] sa akin, nasira ang mic
        new rule: "{title}" only three times per family`,
      takesTop: lines`{artist}, number one na! libre ang unang kanta ngayong gabi`,
      entry: lines`"{title}" at #{rank}, and already three people fighting over the mic`,
      fall: lines`bumaba ang "{title}", pero dito sa kanto number one pa rin`,
      albumTakesTop: lines`put all of "{title}" in the machine. wala nang uuwi`,
    },
  },
  {
    name: 'not impressed',
    handle: 'notimpressed__',
    says: {
      playing: lines`
        "{title}" is a perfectly good song for people who are asleep
        i timed "{title}". three minutes i could have spent complaining
        everybody's mad about "{title}". i'm mad about it too, differently
        {artist} again. the radio knows other people, i've heard them
        ok the bassline of "{title}" is fine. FINE. leave me alone
        my daughter plays "{title}" all day. i know all the words. i hate that i know all the words
        a bird outside is singing "{title}". even the birds`,
      takesTop: lines`
        {artist} at #1. i'd like to speak to the manager of music
        out with {rival}, in with {artist}. my headache is the same`,
      holdsTop: lines`still {artist} at #1. i had other plans`,
      reigns: lines`{weeks} weeks at #1. who is doing this. show yourselves`,
      fall: lines`
        "{title}" dropped {places} places. i take no joy in this. (i take some)
        gravity 1, "{title}" 0`,
      entry: lines`"{title}" is new at #{rank}. can't wait to be tired of it`,
      albumTakesTop: lines`the #1 album is "{title}". i listened to all of it, to be sure`,
      crowd: lines`{count} songs by {artist} on one chart. i asked for none`,
    },
  },
  {
    name: 'Night Bus N7',
    handle: 'nightbus_n7',
    says: {
      playing: lines`
        2:40, last stop. A man asked me to let "{title}" finish. I let it finish.
        Upper deck: eleven people, one phone, "{title}". No complaints.
        Rain, red light, "{title}". Some nights the job is alright.
        Somebody left a glove on row four and "{title}" in my head.
        They all sing "{title}" on the way in. No one sings on the way home.
        Depot at five. The cleaner had "{title}" on. We both looked at the floor.
        Couple made up on row six during "{title}". Good song, good brakes.`,
      takesTop: lines`The two o'clock crowd told me about {artist} before the chart did.`,
      fall: lines`"{title}" is down to #{rank}. On my bus it's still requested.`,
      farewell: lines`"{title}" has left the chart. It still gets on at Market Street.`,
      closeRace: lines`Fight between two fan clubs at the back. Nobody hurt. One hat.`,
    },
  },
  {
    name: 'Wen counts',
    handle: 'wen_counts',
    says: {
      playing: lines`
        i colour-code songs. "{title}" is orange. don't ask, it just is
        no one at my table wanted to hear about "{title}" at #{rank}. i told them anyway
        asked my date what she thinks of #{rank}. she didn't know it was "{title}". anyway, i'm home
        "{title}" sits at #{rank}. so does my bedtime, in minutes past eleven
        printed the chart, circled "{title}", no further plans`,
      takesTop: lines`
        last week {rival}, this week {artist}. new pencil
        #1 has changed. i stood up and there was nobody to tell`,
      holdsTop: lines`same #1. i've started counting the commas instead`,
      reigns: lines`{weeks} weeks at #1. my graph is a straight line, i've taken it off the wall`,
      climb: lines`
        +{places} for "{title}". i drew the arrow by hand
        "{title}" went from #{from} to #{rank}, and i from my chair to the fridge`,
      fall: lines`minus {places} for "{title}". i've opened a new column called ouch`,
      entry: lines`new at #{rank}: "{title}". welcome to row {rank}`,
      crowd: lines`{count} songs by {artist}. i ran out of colours`,
      staying: lines`{weeks} weeks of "{title}". it's older than my laptop battery`,
      farewell: lines`deleting the row of "{title}" after {weeks} weeks. a minute of silence in the spreadsheet`,
      closeRace: lines`{gap} streams between #1 and #2. i've stopped eating`,
    },
  },
  {
    name: 'Amélie (en retard)',
    handle: 'amelie_enretard',
    says: {
      playing: lines`
        en retard, mais avec "{title}", donc ça va
        "{title}" dans les oreilles, j'ai raté deux métros, exprès
        mon boulanger chante "{title}" en yaourt. c'est mieux que l'original
        bon, "{title}". d'accord. je me rends
        j'ai dit que je partais. j'écoute encore "{title}". je ne pars pas
        {artist}, c'est votre faute si les pâtes ont collé
        i said five minutes. "{title}" is longer than one thinks, four times`,
      takesTop: lines`{artist} numéro un, et moi je l'apprends en retard, comme tout`,
      entry: lines`"{title}" au #{rank}. comme moi : pas la première, mais bien habillée`,
      fall: lines`"{title}" descend. c'est la vie, et l'escalier`,
      albumTakesTop: lines`"{title}" en entier, dans le bain, l'eau est froide, je reste`,
    },
  },
  {
    name: '서연',
    handle: 'seoyeon_0312',
    says: {
      playing: lines`
        "{title}" 듣다가 내릴 역 지나침
        오늘도 "{title}"
        my study group voted. we study to "{title}" now. results: bad. mood: good
        "{title}" 1시간 버전 있는 사람?
        카페 알바 3시간째 "{title}" 틀었는데 아무도 안 나감
        엄마도 {artist} 안다. 이건 진짜다`,
      takesTop: lines`{artist} 1위!! 오늘 치킨이다`,
      entry: lines`#{rank} 진입 ㅠㅠ "{title}" 최고`,
      fall: lines`괜찮아 "{title}". 나한텐 1위야`,
    },
  },
  {
    name: 'Priya on loop',
    handle: 'priyaonloop',
    says: {
      playing: lines`
        "{title}" is exactly one red light long at Silk Board. tested
        office bus driver put "{title}" on and HR danced. HR!
        amma calls it that song with the noise. that song is "{title}" and she knows every word
        bhai, who made "{title}" so addictive, i have a deadline
        power cut, phone torch, "{title}". full concert feel
        my auto had "{title}" and no meter. fair trade`,
      takesTop: lines`{artist} at #1. samosas are on the {rival} fans`,
      entry: lines`"{title}" at #{rank}, and i've only had one chai`,
      fall: lines`"{title}" slipped {places} places. me too, on the office stairs`,
      albumTakesTop: lines`"{title}" start to finish, with headphones, under the blanket, like a criminal`,
    },
  },
  {
    name: 'Wanjiru FM',
    handle: 'wanjiru_fm',
    says: {
      playing: lines`
        Played "{title}" twice on the morning show. The goat phoned in. Fine, the farmer.
        "{title}" ndio habari ya mjini
        Our transmitter died during "{title}" and forty people came to the station to hear the end.
        Dedications today: nine for "{title}", one for a lost cow.
        Rain on the roof, "{title}" on the air, chai kwa kikombe.
        The cow is back. She liked "{title}".`,
      takesTop: lines`{artist} juu kabisa! The station bell has been rung. We have a bell.`,
      entry: lines`"{title}" at #{rank}. We played it first, don't check.`,
      fall: lines`"{title}" imeshuka kidogo. We'll play it again at six.`,
      albumTakesTop: lines`Tonight the whole of "{title}", then the weather, then whatever the goat wants.`,
    },
  },
  {
    name: 'Gary',
    handle: 'gary_shed',
    says: {
      playing: lines`
        What's this one then. "{title}"? Not bad. Needs a guitar solo.
        Kids had "{title}" on in the car. I drove past the school. Twice.
        Mowed the lawn to "{title}". The stripes are wavy but they've got feeling.
        My lad says I can't like "{title}" because then it's over. Sorry, {artist}.
        Put up a shelf to "{title}". It's straight. Draw your own conclusions.
        Can't get the lid off the paint. "{title}" isn't helping but it's company.
        Who do I see about "{title}" being in my head since the tip.`,
      takesTop: lines`{artist}, number one. I'd have gone with the other one. Don't know which other one.`,
      entry: lines`New song at #{rank}. I was told about it at breakfast, with slides.`,
      fall: lines`"{title}" down {places}. Still got it on in the garage.`,
      albumTakesTop: lines`Bought "{title}" for the car. The car doesn't take anything. Sat there anyway.`,
    },
  },
];
