export const ideasPages = {
  'ideas_pages.activities.ugcHealthAndWellness': 'Gesundheit und Wellness',
  'ideas_pages.activities.ugcPartyAndEvent': 'Party und Event',
  'ideas_pages.activities.ugcPerformanceAndArt': 'Auftritt und Kunst',
  'ideas_pages.activities.ugcPhotoAndVideoShoot': 'Foto- und Videodreh',
  'ideas_pages.activity.empty_state.header': 'Keine Ideen gefunden',
  'ideas_pages.activity.empty_state.sub_header':
    'Ändere deine Filter oder entdecke eine andere Aktivität.',
  'ideas_pages.all_activities.card_label.ideas': 'Ideen: {0}',
  'ideas_pages.all_activities.filters.reset_link': 'Zurücksetzen',
  'ideas_pages.all_activities.filters.sort_by.recent': 'Neueste',
  'ideas_pages.all_activities.filters.sort_by.recommended': 'Empfohlen',
  'ideas_pages.all_activities.filters.sort_by.title': 'Sortieren nach',
  'ideas_pages.all_activities.filters.submit_button': 'Ideen anzeigen',
  'ideas_pages.booking_selection.caption':
    'Wähle eine deiner letzten 10 Buchungen, um Inhalte dafür hochzuladen.',
  'ideas_pages.booking_selection.title': 'Buchung wählen',
  'ideas_pages.featured.explore_listing.button': 'Diesen Raum entdecken',
  'ideas_pages.featured.header.save_feature':
    'Du kannst Ideen noch nicht speichern, aber schon bald!',
  'ideas_pages.featured.next_carousel.title': 'Mehr Ideen: {0}',
  'ideas_pages.featured.related_tags.title': 'Ähnliche Ideen',
  'ideas_pages.featured.similar_spaces.title': 'Ähnliche Räume: {0}',
  'ideas_pages.home_page.no_bookings_tray.body':
    'Sobald du eine Buchung abgeschlossen hast, kannst du hier deine Fotos mit der Community teilen.',
  'ideas_pages.home_page.no_bookings_tray.got_it': 'Alles klar',
  'ideas_pages.home_page.no_bookings_tray.headline': 'Du hast noch keine abgeschlossenen Buchungen',
  'ideas_pages.home_page.nux.headline': 'Teile deine Ideen',
  'ideas_pages.home_page.nux.message':
    'Lade Fotos deiner bisherigen Buchungen hoch und inspiriere andere.',
  'ideas_pages.home_page.upload_tray.body':
    'Lade Fotos einer früheren Buchung hoch. Mit etwas Glück stellen wir sie auf Corvantia vor.',
  'ideas_pages.home_page.upload_tray.cancel': 'Nicht jetzt',
  'ideas_pages.home_page.upload_tray.get_started': 'Los geht’s',
  'ideas_pages.home_page.upload_tray.headline': 'Zeig uns, was du geschaffen hast',
  'ideas_pages.home_page_banner.button': 'Ideen entdecken',
  'ideas_pages.home_page_banner.header_aniamted': 'Entdecke, was alles möglich ist',
  'ideas_pages.ideas_screen.screen_subtitle':
    'Lass dich davon inspirieren, was andere in unseren Räumen geschaffen haben.',
  'ideas_pages.ideas_screen.screen_title': 'Entstanden in Corvantia',
  'ideas_pages.ideas_screen.tabs.activity': 'Aktivität',
  'ideas_pages.ideas_screen.tabs.featured': 'Im Fokus',
  'ideas_pages.photo_selection.agreement': 'Corvantia-Servicevereinbarung',
  'ideas_pages.photo_selection.bullet_1': 'Jedes Foto darf bis zu 10 MB groß sein.',
  'ideas_pages.photo_selection.bullet_2': 'Füge nur Inhalte hinzu, an denen du die Rechte hast.',
  'ideas_pages.photo_selection.bullet_3':
    'Achte darauf, dass deine Inhalte der {0} und der {1} entsprechen.',
  'ideas_pages.photo_selection.bullet_4':
    'Fotos mit Wasserzeichen oder eingeblendetem Text werden nicht angenommen.',
  'ideas_pages.photo_selection.button': 'Fotos auswählen',
  'ideas_pages.photo_selection.caption':
    'Wähle bis zu 10 Fotos für diese Buchung aus und beachte diese Regeln:',
  'ideas_pages.photo_selection.privacy_policy': 'Datenschutz­erklärung',
  'ideas_pages.photo_selection.title': 'Fotos auswählen',
  'ideas_pages.submission.error': 'Etwas ist schiefgelaufen. Bitte versuche es gleich noch einmal.',
  'ideas_pages.submission.kids_question': 'Zeigen diese Fotos Kinder unter 18 Jahren?',
  'ideas_pages.submission.kids_question.no': 'Nein',
  'ideas_pages.submission.kids_question.yes': 'Ja',
  'ideas_pages.submission.photo_error': 'Fotos über 10 MB werden nicht angenommen.',
  'ideas_pages.submission.reselect_button': 'Andere Fotos wählen',
  'ideas_pages.submission.reselect_caption': 'Jedes Foto muss kleiner als 10 MB sein.',
  'ideas_pages.submission.shoutout': 'Lass dich erwähnen',
  'ideas_pages.submission.shoutout.caption_count': '{0}/200 Zeichen',
  'ideas_pages.submission.shoutout.caption_error':
    'Deine Bildunterschrift muss 20 bis 200 Zeichen lang sein.',
  'ideas_pages.submission.shoutout.caption_label': 'Bildunterschrift hinzufügen',
  'ideas_pages.submission.shoutout.caption_placeholder': 'Erzähle von deiner Erfahrung...',
  'ideas_pages.submission.shoutout.instagram_error':
    'Gib einen gültigen Namen mit höchstens 30 Buchstaben, Ziffern, Punkten und Unterstrichen ein.',
  'ideas_pages.submission.shoutout.instagram_placeholder': 'instagram_name',
  'ideas_pages.submission.shoutout.submit': 'Senden',
  'ideas_pages.submission.shoutout.submit.footnote':
    'Durch Tippen auf {0} akzeptierst du die {1} und die {2}.',
  'ideas_pages.submission.shoutout.tiktok_error':
    'Gib einen gültigen Namen mit höchstens 24 Buchstaben, Ziffern, Punkten und Unterstrichen ein.',
  'ideas_pages.submission.shoutout.tiktok_placeholder': 'tiktok_name',
  'ideas_pages.submission.shoutout.upload_count': '{0}/{1} Fotos',
  'ideas_pages.submission.shoutout.x_error':
    'Gib einen gültigen Namen mit 5 bis 15 Buchstaben und Unterstrichen ein.',
  'ideas_pages.submission.shoutout.x_placeholder': 'x_name',
  'ideas_pages.submission.submitted': 'Eingereicht',
  'ideas_pages.submission.success_message_1': 'Danke fürs Teilen!',
  'ideas_pages.submission.success_message_2': 'Deine Inhalte werden jetzt geprüft.',
  'ideas_pages.submission.title': 'Details zu deinem Beitrag',
}
