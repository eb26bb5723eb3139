export const ideasPages = {
  'ideas_pages.activities.ugcHealthAndWellness': 'Santé et bien-être',
  'ideas_pages.activities.ugcPartyAndEvent': 'Fête et événement',
  'ideas_pages.activities.ugcPerformanceAndArt': 'Spectacle et art',
  'ideas_pages.activities.ugcPhotoAndVideoShoot': 'Séance photo et tournage',
  'ideas_pages.activity.empty_state.header': 'Aucune idée trouvée',
  'ideas_pages.activity.empty_state.sub_header':
    'Modifiez vos filtres ou explorez une autre activité.',
  'ideas_pages.all_activities.card_label.ideas': 'Idées : {0}',
  'ideas_pages.all_activities.filters.reset_link': 'Tout effacer',
  'ideas_pages.all_activities.filters.sort_by.recent': 'Les plus récentes',
  'ideas_pages.all_activities.filters.sort_by.recommended': 'Recommandées',
  'ideas_pages.all_activities.filters.sort_by.title': 'Trier par',
  'ideas_pages.all_activities.filters.submit_button': 'Voir les idées',
  'ideas_pages.booking_selection.caption':
    'Sélectionnez l’une de vos 10 dernières réservations pour y ajouter du contenu.',
  'ideas_pages.booking_selection.title': 'Choix de la réservation',
  'ideas_pages.featured.explore_listing.button': 'Explorer ce lieu',
  'ideas_pages.featured.header.save_feature':
    'Vous ne pouvez pas encore enregistrer d’idées, mais ce sera bientôt possible !',
  'ideas_pages.featured.next_carousel.title': 'Plus d’idées : {0}',
  'ideas_pages.featured.related_tags.title': 'Idées associées',
  'ideas_pages.featured.similar_spaces.title': 'Lieux similaires : {0}',
  'ideas_pages.home_page.no_bookings_tray.body':
    'Une fois une réservation terminée, revenez partager vos photos avec la communauté.',
  'ideas_pages.home_page.no_bookings_tray.got_it': 'Compris',
  'ideas_pages.home_page.no_bookings_tray.headline':
    'Vous n’avez encore aucune réservation terminée',
  'ideas_pages.home_page.nux.headline': 'Partagez vos idées',
  'ideas_pages.home_page.nux.message':
    'Importez des photos de vos réservations passées et inspirez les autres.',
  'ideas_pages.home_page.upload_tray.body':
    'Importez des photos d’une réservation passée pour tenter d’être mis à l’honneur sur Corvantia.',
  'ideas_pages.home_page.upload_tray.cancel': 'Pas maintenant',
  'ideas_pages.home_page.upload_tray.get_started': 'Commencer',
  'ideas_pages.home_page.upload_tray.headline': 'Montrez-nous ce que vous avez créé',
  'ideas_pages.home_page_banner.button': 'Découvrir des idées',
  'ideas_pages.home_page_banner.header_aniamted': 'Tout est possible',
  'ideas_pages.ideas_screen.screen_subtitle':
    'Inspirez-vous de ce que d’autres ont créé dans nos lieux.',
  'ideas_pages.ideas_screen.screen_title': 'Créé avec Corvantia',
  'ideas_pages.ideas_screen.tabs.activity': 'Activité',
  'ideas_pages.ideas_screen.tabs.featured': 'À la une',
  'ideas_pages.photo_selection.agreement': 'Contrat de service Corvantia',
  'ideas_pages.photo_selection.bullet_1': 'Chaque photo peut peser jusqu’à 10 Mo.',
  'ideas_pages.photo_selection.bullet_2': 'N’ajoutez que du contenu dont vous détenez les droits.',
  'ideas_pages.photo_selection.bullet_3': 'Vérifiez que votre contenu respecte le {0} et la {1}.',
  'ideas_pages.photo_selection.bullet_4':
    'Les photos avec filigrane ou texte incrusté ne sont pas acceptées.',
  'ideas_pages.photo_selection.button': 'Sélectionner des photos',
  'ideas_pages.photo_selection.caption':
    'Sélectionnez jusqu’à 10 photos à ajouter à cette réservation, en suivant les consignes ci-dessous :',
  'ideas_pages.photo_selection.privacy_policy': 'Politique de confidentialité',
  'ideas_pages.photo_selection.title': 'Choix des photos',
  'ideas_pages.submission.error': 'Une erreur s’est produite. Veuillez réessayer dans un instant.',
  'ideas_pages.submission.kids_question':
    'Ces photos montrent-elles des enfants de moins de 18 ans ?',
  'ideas_pages.submission.kids_question.no': 'Non',
  'ideas_pages.submission.kids_question.yes': 'Oui',
  'ideas_pages.submission.photo_error': 'Les photos de plus de 10 Mo ne seront pas acceptées.',
  'ideas_pages.submission.reselect_button': 'Choisir d’autres photos',
  'ideas_pages.submission.reselect_caption': 'Chaque photo doit peser moins de 10 Mo.',
  'ideas_pages.submission.shoutout': 'Faites-vous citer',
  'ideas_pages.submission.shoutout.caption_count': '{0}/200 caractères',
  'ideas_pages.submission.shoutout.caption_error':
    'Votre légende doit contenir entre 20 et 200 caractères.',
  'ideas_pages.submission.shoutout.caption_label': 'Ajoutez une légende',
  'ideas_pages.submission.shoutout.caption_placeholder': 'Parlez-nous de votre expérience...',
  'ideas_pages.submission.shoutout.instagram_error':
    'Saisissez un identifiant valide de 30 lettres, chiffres, points et tirets bas maximum.',
  'ideas_pages.submission.shoutout.instagram_placeholder': 'identifiant_instagram',
  'ideas_pages.submission.shoutout.submit': 'Envoyer',
  'ideas_pages.submission.shoutout.submit.footnote':
    'En touchant {0}, vous acceptez le {1} et la {2}.',
  'ideas_pages.submission.shoutout.tiktok_error':
    'Saisissez un identifiant valide de 24 lettres, chiffres, points et tirets bas maximum.',
  'ideas_pages.submission.shoutout.tiktok_placeholder': 'identifiant_tiktok',
  'ideas_pages.submission.shoutout.upload_count': '{0}/{1} photos',
  'ideas_pages.submission.shoutout.x_error':
    'Saisissez un identifiant valide de 5 à 15 lettres et tirets bas.',
  'ideas_pages.submission.shoutout.x_placeholder': 'identifiant_x',
  'ideas_pages.submission.submitted': 'Envoyé',
  'ideas_pages.submission.success_message_1': 'Merci de votre partage !',
  'ideas_pages.submission.success_message_2':
    'Votre contenu est maintenant en attente de validation.',
  'ideas_pages.submission.title': 'Détails de votre contribution',
}
