export const account = {
  'account.auth.reminder.account_exists.description': 'Vous avez déjà un compte ? ',
  'account.auth.reminder.account_exists.link': 'Se connecter',
  'account.auth.reminder.account_missing.description': 'Vous n’avez pas de compte ? ',
  'account.auth.reminder.account_missing.link': 'S’inscrire',
  'account.help_page.acknowledgments.heading': 'Remerciements',
  'account.help_page.acknowledgments.system_action_text': 'Voir nos licences',
  'account.help_page.city_do_not_listed.description':
    'Nous ajoutons sans cesse de nouvelles villes. Revenez bientôt pour trouver des lieux près de chez vous.',
  'account.help_page.city_do_not_listed.heading': 'Vous ne voyez pas votre ville ?',
  'account.help_page.corvantia_questions.chat':
    'Besoin d’aide ? Cliquez sur l’icône de chat en bas à droite pour joindre notre équipe d’assistance !',
  'account.help_page.corvantia_questions.description':
    'Consultez notre {0} : vous y trouverez des articles utiles, une FAQ et plus encore.',
  'account.help_page.corvantia_questions.heading': 'Des questions sur Corvantia ?',
  'account.help_page.corvantia_questions.hours':
    'Samedi et dimanche, 8 h-17 h (heure du Pacifique)',
  'account.help_page.corvantia_questions.hours.title': 'Horaires :',
  'account.help_page.corvantia_questions.other_ways':
    'Ou cliquez ici pour découvrir d’autres moyens de {0}.',
  'account.help_page.corvantia_questions.other_ways.link': 'nous joindre',
  'account.help_page.corvantia_questions.support_center': 'centre d’aide',
  'account.help_page.delete.button': 'Demander la suppression du compte',
  'account.help_page.delete.section_header': 'Besoin de supprimer votre compte ?',
  'account.help_page.delete_alert.button': 'Supprimer',
  'account.help_page.delete_alert.confirmation_1':
    'Souhaitez-vous supprimer votre compte Corvantia ?',
  'account.help_page.delete_alert.confirmation_2':
    'Confirmez-vous ? Cette suppression est définitive et sera effectuée dans les 30 jours suivant la demande',
  'account.help_page.delete_alert.title': 'Demander la suppression du compte',
  'account.help_page.phone.description.one':
    'Lorsque vous contactez notre équipe, veuillez indiquer l’adresse e-\u2060mail de votre compte Corvantia et décrire votre demande en détail afin que nous puissions vous répondre rapidement.',
  // French has a space before the colon that follows.
  'account.help_page.phone.heading': 'Téléphone ',
  'account.help_page.phone.hours': 'Du lundi au vendredi, 8 h-17 h (heure du Pacifique)',
  'account.help_page.privacy_policy.heading': 'Politique de confidentialité',
  'account.help_page.terms.heading': 'Conditions d’utilisation',
  'account.help_page.version.heading': 'Informations sur la version',
  'account.profile.listings_plural_amount': '{0} annonces',
  'account.profile.listings_single_amount': '{0} annonce',
  'account.profile.spaces_plural_amount': '{0} lieux',
  'account.profile.spaces_row_subtitle': '{0} | {1}',
  'account.profile.spaces_single_amount': '{0} lieu',
  'account.sign_in.buttons.continue_with_apple': 'Continuer avec Apple',
  'account.sign_in.buttons.continue_with_facebook': 'Continuer avec Facebook',
  'account.sign_in.buttons.continue_with_google': 'Continuer avec Google',
  'account.sign_in.buttons.forgot_password': 'Mot de passe oublié ?',
  'account.sign_in.title': 'Se connecter',
  'account.sign_in.title.save_space': 'Connectez-vous pour enregistrer ce lieu',
  'account.sign_in.title.ugc_upload': 'Connectez-vous pour partager vos photos',
  'account.sign_up.buttons.marketing':
    'Je ne souhaite pas recevoir d’e-\u2060mails publicitaires de Corvantia.',
  'account.sign_up.buttons.sign_up_with_apple': 'S’inscrire avec Apple',
  'account.sign_up.buttons.sign_up_with_facebook': 'S’inscrire avec Facebook',
  'account.sign_up.buttons.sign_up_with_google': 'S’inscrire avec Google',
  'account.sign_up.marketing_description':
    'Corvantia vous enverra des offres, des idées et des nouveautés par e-\u2060mail. Vous pouvez vous désabonner à tout moment via le lien figurant dans chaque e-\u2060mail.',
  'account.sign_up.password_input.empty_password_error': 'Veuillez saisir votre mot de passe.',
  'account.sign_up.password_input.invalid_password_error':
    'Votre mot de passe doit contenir au moins 8 caractères, dont un chiffre.',
  'account.sign_up.referral_body':
    'Inscrivez-vous pour utiliser votre crédit lors de votre première réservation.',
  'account.sign_up.referral_title': 'vous offre 50 $US !',
  'account.sign_up.text.agreement': 'En touchant ',
  'account.sign_up.text.agreement.agree': ', vous acceptez le ',
  'account.sign_up.text.continue': 'Continuer',
  'account.sign_up.text.sign_up': 'S’inscrire',
  'account.sign_up.title': 'S’inscrire',
  'account.sign_up.title.save_space': 'Inscrivez-vous pour enregistrer ce lieu',
}
