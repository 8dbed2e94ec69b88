/** Texts that have no translation yet: every language shows them in Italian. */
export const italianOnly = {
  access_league: "Accedi all'asta",
  access_league_tooltip: "Puoi accedere all'asta solo se la lega è confermata",
  access_with_link: 'Accedi con Link',
  assign_turn: 'Assegna Turno',
  auction_paused_short: 'Asta in pausa.',
  back_into_turns: 'Reinserisci Nei Turni',
  confirm_league: 'Conferma Lega',
  confirm_league_tooltip:
    "Confermando la lega, nessun'altro utente potrà iscriversi. Chi viene espulso non potrà più rientrare.",
  confirmed_league: 'Lega Confermata',
  league_info: 'Info Lega',
  other_leagues: 'Altre Leghe',
  out_of_turns: 'Togli Dai Turni',
  room_already_subscribed: 'Sei già iscritto ad una room',
  room_begun: 'Competizione già iniziata',
  room_prizes: 'Si vince: <highlight>{{prize}}</highlight>',
  room_rules: 'Regolamento',
  room_rules_1:
    'La competizione è di tipo: <highlight>Formula 1</highlight> <dark>(vince chi fa più punti)</dark>',
  room_rules_2: 'Numero di iscritti: <highlight>{{count}}</highlight>',
  room_rules_3: 'Durata della competizione: <highlight>{{count}} giornate</highlight>',
  room_start_in: 'Inizia in',
  room_subscribe: 'Iscrivi la tua squadra',
  visible_auction_label: 'Asta visibile in "Guarda Aste"',
  yours_league: 'Le tue Leghe',
};
