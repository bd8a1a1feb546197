/**
 * Words by which people recognise what a post is about if the player writes in another language of the game. The second
 * text holds words of scripts that have no spaces, or add endings to words.
 */
export const ABROAD = {
  live: [
    'tournee|konzerte?|bühne|auftritte?|gira|conciertos?|escenario|entradas|turnê|palco|ingressos|tournée|concerts|' +
      'scène|billets|concert[oi]|biglietti|konser|panggung|tiket|konsiyerto|entablado',
    'टूर|कॉन्सर्ट|स्टेज|ツアー|ライブ|コンサート|ステージ|フェス|투어|콘서트|공연|무대|페스티벌',
  ],
  music: [
    '(?:mein|unser|neues) lied|lieder|alben|musik|veröffentlich\\p{L}*|canci[oó]n|canciones|disco|álbum|álbuns|música|sencillo|lanzamiento|' +
      'canção|canções|lançamento|faixa|chansons?|morceaux?|musique|canzon[ei]|bran[oi]|musica|singolo|lagu|rilis|' +
      'kanta|musika|awit',
    'गाना|गाने|गीत|एल्बम|संगीत|新曲|楽曲|この曲|曲を|曲が|アルバム|シングル|リリース|音楽|노래|신곡|앨범|싱글|음악|음원',
  ],
  film: ['kino|película|cine|filme|cinéma|bioskop|pelikula', 'फ़िल्म|फिल्म|मूवी|映画|영화'],
  award: [
    'auszeichnung|nominiert|nominierung|premios?|nominaci[oó]n|nominad[oa]|prêmios?|indicaç(?:ão|ões)|nommée?|' +
      'récompense|candidatura|penghargaan|nominasi|parangal|nominasyon',
    'पुरस्कार|अवॉर्ड|受賞|ノミネート|수상|시상식|후보',
  ],
  statement: [
    'entschuldig\\p{L}*|tut mir leid|perdón|disculp\\p{L}*|descanso|pausa|desculp\\p{L}*|désolée?|excus\\p{L}*|' +
      'scusa(?:te|mi)?|maaf|istirahat|paumanhin|patawad|pahinga',
    'माफ़|माफ|ब्रेक|ごめん|すみません|申し訳|お休み|休養|미안|죄송|휴식',
  ],
  thanks: [
    'danke|gracias|obrigad[oa]|merci|grazie|terima kasih|makasih|salamat|mahal ko kayo',
    'धन्यवाद|शुक्रिया|ありがとう|感謝|고마|감사|사랑해',
  ],
  greeting: [
    'hallo|guten (?:morgen|abend)|gute nacht|hola|buen[oa]s (?:d[ií]as|tardes|noches)|olá|oi|bom dia|boa (?:noite|tarde)|' +
      'bonjour|salut|bonsoir|bonne nuit|ciao|buongiorno|buonasera|buonanotte|selamat (?:pagi|siang|malam)|' +
      'kumusta|magandang (?:umaga|hapon|gabi)',
    'नमस्ते|सुप्रभात|おはよう|こんにちは|こんばんは|おやすみ|안녕|좋은 아침|잘 자',
  ],
} satisfies Record<string, readonly [words: string, anywhere: string]>;
