import type { Translations } from './translations'

/** Translations of the seeded hosts' texts. */
export const listingTranslations: Translations = {
  'Daylight Studio with a Two-Wall Cyclorama': [
    'Tageslichtstudio mit zweiseitiger Hohlkehle',
    'Estudio con luz natural y ciclorama de dos paredes',
    'Studio lumière du jour avec cyclo deux faces',
  ],
  'North-Facing Photo Studio with Props': [
    'Fotostudio mit Nordlicht und Requisiten',
    'Estudio de fotografía orientado al norte, con atrezo',
    'Studio photo exposé au nord, avec accessoires',
  ],
  'White Brick Studio for Portraits and Product': [
    'Studio mit weißem Backstein für Porträts und Produkte',
    'Estudio de ladrillo blanco para retratos y producto',
    'Studio en briques blanches pour portraits et produits',
  ],
  'Corner Studio with Blackout Blinds and Grip': [
    'Eckstudio mit Verdunkelung und Stativen',
    'Estudio en esquina con estores opacos y soportes',
    'Studio d’angle avec stores occultants et pieds',
  ],
  'Film-Friendly Studio with a Green Screen': [
    'Studio für Filmteams mit Greenscreen',
    'Estudio para rodajes con croma',
    'Studio de tournage avec fond vert',
  ],
  'Quiet Backdrop Studio with a Styling Room': [
    'Ruhiges Studio mit Hintergründen und Stylingraum',
    'Estudio tranquilo con fondos y sala de estilismo',
    'Studio calme avec fonds et salle de stylisme',
  ],
  'Sunlit Brick Loft with a Skyline View': [
    'Sonniges Backsteinloft mit Blick auf die Skyline',
    'Loft de ladrillo soleado con vistas a la ciudad',
    'Loft en briques ensoleillé avec vue sur la ville',
  ],
  'Top-Floor Loft with Timber Beams': [
    'Loft im obersten Stock mit Holzbalken',
    'Loft en la última planta con vigas de madera',
    'Loft au dernier étage avec poutres en bois',
  ],
  'Artist’s Loft with Tall Steel Windows': [
    'Künstlerloft mit hohen Stahlfenstern',
    'Loft de artista con altos ventanales de acero',
    'Loft d’artiste aux hautes verrières d’acier',
  ],
  'Airy Warehouse Loft with a Long Table': [
    'Luftiges Fabrikloft mit langer Tafel',
    'Loft industrial diáfano con una mesa larga',
    'Loft industriel aéré avec une grande table',
  ],
  'Plant-Filled Loft with a Mezzanine': [
    'Loft voller Pflanzen mit Galerie',
    'Loft lleno de plantas con altillo',
    'Loft rempli de plantes avec mezzanine',
  ],
  'Corner Loft with Concrete Floors': [
    'Eckloft mit Betonboden',
    'Loft en esquina con suelo de hormigón',
    'Loft d’angle au sol en béton',
  ],
  'Rooftop Terrace with Bay Views': [
    'Dachterrasse mit Blick auf die Bucht',
    'Azotea con vistas a la bahía',
    'Toit-terrasse avec vue sur la baie',
  ],
  'Garden Rooftop with String Lights': [
    'Dachgarten mit Lichterketten',
    'Azotea ajardinada con guirnaldas de luces',
    'Toit-jardin avec guirlandes lumineuses',
  ],
  'Private Roof Deck above Downtown': [
    'Private Dachterrasse über der Innenstadt',
    'Azotea privada sobre el centro',
    'Terrasse privée au-dessus du centre-ville',
  ],
  'Sunset Rooftop with a Covered Bar': [
    'Dachterrasse im Abendlicht mit überdachter Bar',
    'Azotea para ver el atardecer, con barra cubierta',
    'Toit-terrasse au couchant avec bar couvert',
  ],
  'Heated Rooftop Lounge': [
    'Beheizte Lounge auf dem Dach',
    'Lounge climatizado en la azotea',
    'Lounge chauffé sur le toit',
  ],
  'Neighbourhood Bistro with a Private Dining Room': [
    'Kiezbistro mit separatem Speisezimmer',
    'Bistró de barrio con comedor privado',
    'Bistrot de quartier avec salon privé',
  ],
  'Candlelit Restaurant for a Full Buyout': [
    'Restaurant im Kerzenschein, ganz für euch allein',
    'Restaurante a la luz de las velas, en exclusiva',
    'Restaurant aux chandelles à privatiser',
  ],
  'Open-Kitchen Restaurant with a Courtyard': [
    'Restaurant mit offener Küche und Innenhof',
    'Restaurante con cocina abierta y patio',
    'Restaurant à cuisine ouverte avec cour',
  ],
  'Wine Bar with a Long Oak Counter': [
    'Weinbar mit langem Eichentresen',
    'Vinoteca con una larga barra de roble',
    'Bar à vin avec un long comptoir en chêne',
  ],
  'Corner Trattoria with a Chef’s Table': [
    'Trattoria an der Ecke mit Küchentisch',
    'Trattoria en esquina con mesa del chef',
    'Trattoria d’angle avec table du chef',
  ],
  'Bright Meeting Room above the Roofs': [
    'Heller Besprechungsraum über den Dächern',
    'Sala de reuniones luminosa sobre los tejados',
    'Salle de réunion lumineuse au-dessus des toits',
  ],
  'Boardroom with a Wall of Whiteboards': [
    'Sitzungsraum mit einer Wand voller Whiteboards',
    'Sala de juntas con una pared de pizarras',
    'Salle de conseil avec un mur de tableaux blancs',
  ],
  'Workshop Room with Movable Tables': [
    'Workshopraum mit beweglichen Tischen',
    'Sala de talleres con mesas móviles',
    'Salle d’atelier avec tables mobiles',
  ],
  'Calm Off-Site Room near the Station': [
    'Ruhiger Tagungsraum am Bahnhof',
    'Sala tranquila para reuniones cerca de la estación',
    'Salle de séminaire au calme près de la gare',
  ],
  'Glass Corner Room with Video Calls': [
    'Verglaster Eckraum für Videokonferenzen',
    'Sala acristalada en esquina con videollamadas',
    'Salle d’angle vitrée avec visioconférence',
  ],
  'Mid-Century House with a Pool': [
    'Haus im Stil der 50er mit Pool',
    'Casa de los años 50 con piscina',
    'Maison des années 50 avec piscine',
  ],
  'Victorian House with a Grand Staircase': [
    'Viktorianisches Haus mit großer Treppe',
    'Casa victoriana con gran escalera',
    'Maison victorienne avec un grand escalier',
  ],
  'Hillside Home with Floor-to-Ceiling Glass': [
    'Haus am Hang mit raumhohen Fenstern',
    'Casa en la ladera con ventanales hasta el techo',
    'Maison à flanc de colline entièrement vitrée',
  ],
  'Garden House with a Sunroom': [
    'Gartenhaus mit Wintergarten',
    'Casa con jardín y galería acristalada',
    'Maison de jardin avec véranda',
  ],
  'Desert-Toned House with a Courtyard': [
    'Haus in Wüstenfarben mit Innenhof',
    'Casa en tonos del desierto con patio',
    'Maison aux tons du désert avec cour',
  ],
  'White-Walled Gallery on a Busy Street': [
    'Galerie mit weißen Wänden an einer belebten Straße',
    'Galería de paredes blancas en una calle concurrida',
    'Galerie aux murs blancs dans une rue animée',
  ],
  'Daylit Gallery with a Pop-Up Shopfront': [
    'Galerie mit Tageslicht und Ladenfront für Pop-ups',
    'Galería con luz natural y escaparate para pop-ups',
    'Galerie lumineuse avec vitrine pour pop-up',
  ],
  'Two-Room Gallery with Track Lighting': [
    'Galerie mit zwei Räumen und Schienenlicht',
    'Galería de dos salas con focos en carril',
    'Galerie de deux salles avec éclairage sur rail',
  ],
  'Concrete Gallery with Movable Walls': [
    'Betongalerie mit beweglichen Wänden',
    'Galería de hormigón con paneles móviles',
    'Galerie en béton aux cloisons mobiles',
  ],
  'Raw Warehouse with Drive-In Access': [
    'Rohe Lagerhalle mit Zufahrt',
    'Nave sin reformar con acceso para vehículos',
    'Entrepôt brut accessible en voiture',
  ],
  'Old Printworks with Skylights': [
    'Alte Druckerei mit Oberlichtern',
    'Antigua imprenta con claraboyas',
    'Ancienne imprimerie avec verrières de toit',
  ],
  'Event Warehouse with a Stage': [
    'Eventhalle mit Bühne',
    'Nave para eventos con escenario',
    'Entrepôt événementiel avec scène',
  ],
  'Warehouse Studio with 20-Foot Ceilings': [
    'Hallenstudio mit sechs Meter hohen Decken',
    'Estudio en una nave con techos de seis metros',
    'Studio en entrepôt avec six mètres sous plafond',
  ],
  'Walled Garden with an Old Fig Tree': [
    'Ummauerter Garten mit altem Feigenbaum',
    'Jardín amurallado con una vieja higuera',
    'Jardin clos avec un vieux figuier',
  ],
  'Backyard with a Pergola and a Long Table': [
    'Hinterhof mit Pergola und langer Tafel',
    'Patio trasero con pérgola y mesa larga',
    'Arrière-cour avec pergola et grande table',
  ],
  'Courtyard with a Fountain': ['Innenhof mit Brunnen', 'Patio con fuente', 'Cour avec fontaine'],
  'Greenhouse Garden for Small Weddings': [
    'Garten mit Gewächshaus für kleine Hochzeiten',
    'Jardín con invernadero para bodas íntimas',
    'Jardin avec serre pour petits mariages',
  ],
  'Cocktail Bar behind a Bookshop': [
    'Cocktailbar hinter einer Buchhandlung',
    'Coctelería detrás de una librería',
    'Bar à cocktails derrière une librairie',
  ],
  'Basement Jazz Bar with a Small Stage': [
    'Jazzkeller mit kleiner Bühne',
    'Bar de jazz en un sótano con un pequeño escenario',
    'Bar de jazz en sous-sol avec petite scène',
  ],
  'Tiled Wine Bar for Private Parties': [
    'Geflieste Weinbar für private Feiern',
    'Vinoteca de azulejos para fiestas privadas',
    'Bar à vin carrelé pour fêtes privées',
  ],
  'Podcast Studio with Three Cameras': [
    'Podcaststudio mit drei Kameras',
    'Estudio de pódcast con tres cámaras',
    'Studio de podcast avec trois caméras',
  ],
  'Live Room with a Grand Piano': [
    'Aufnahmeraum mit Flügel',
    'Sala de grabación con piano de cola',
    'Salle de prise avec piano à queue',
  ],
  'Treated Vocal Studio': [
    'Gesangsstudio mit guter Akustik',
    'Estudio de voz acondicionado',
    'Studio voix traité acoustiquement',
  ],
  'Test Kitchen with an Island for Filming': [
    'Versuchsküche mit Kochinsel zum Filmen',
    'Cocina de pruebas con isla para rodajes',
    'Cuisine d’essai avec îlot pour tournages',
  ],
  'Farmhouse Kitchen with Morning Light': [
    'Landhausküche im Morgenlicht',
    'Cocina de campo con luz de mañana',
    'Cuisine de ferme à la lumière du matin',
  ],

  'A bright, quiet studio made for stills and small film crews. The cyclorama is freshly painted before every booking, and the big north-facing windows give soft light all day. Backdrops, stands and apple boxes are yours to use.':
    [
      'Ein helles, ruhiges Studio für Fotos und kleine Filmteams. Die Hohlkehle wird vor jeder Buchung frisch gestrichen, und die großen Nordfenster geben den ganzen Tag weiches Licht. Hintergründe, Stative und Apple Boxes könnt ihr einfach nehmen.',
      'Un estudio luminoso y tranquilo, pensado para fotos y equipos de rodaje pequeños. El ciclorama se pinta antes de cada reserva, y los ventanales orientados al norte dan una luz suave todo el día. Los fondos, soportes y apple boxes están a vuestra disposición.',
      'Un studio clair et calme, fait pour la photo et les petites équipes de tournage. Le cyclo est repeint avant chaque réservation, et les grandes fenêtres au nord donnent une lumière douce toute la journée. Fonds, pieds et cubes sont à votre disposition.',
    ],
  'An open top-floor loft with brick walls, timber beams and windows on three sides. The furniture is on wheels, so the room turns from a dinner for twenty into a dance floor in ten minutes.':
    [
      'Ein offenes Loft im obersten Stock mit Backsteinwänden, Holzbalken und Fenstern auf drei Seiten. Die Möbel stehen auf Rollen: In zehn Minuten wird aus der Tafel für zwanzig eine Tanzfläche.',
      'Un loft diáfano en la última planta, con paredes de ladrillo, vigas de madera y ventanas en tres lados. Los muebles llevan ruedas: en diez minutos, la cena para veinte se convierte en pista de baile.',
      'Un loft ouvert au dernier étage, avec murs de briques, poutres en bois et fenêtres sur trois côtés. Les meubles sont sur roulettes : en dix minutes, le dîner pour vingt devient une piste de danse.',
    ],
  'A private terrace high above the street, with string lights, planters and lounge seating. Guests come up by elevator, and the covered corner keeps food and music dry if the weather turns.':
    [
      'Eine private Terrasse hoch über der Straße, mit Lichterketten, Pflanzkübeln und Loungemöbeln. Gäste kommen mit dem Aufzug herauf, und unter dem Dach in der Ecke bleiben Essen und Musik auch bei Regen trocken.',
      'Una terraza privada muy por encima de la calle, con guirnaldas de luces, jardineras y sofás. Se sube en ascensor, y el rincón cubierto mantiene secas la comida y la música si cambia el tiempo.',
      'Une terrasse privée loin au-dessus de la rue, avec guirlandes, jardinières et canapés. On monte en ascenseur, et le coin couvert garde le buffet et la musique au sec si le temps tourne.',
    ],
  'A neighbourhood restaurant that you can have to yourselves. Our kitchen and bar teams have hosted everything from rehearsal dinners to product launches, and we will build the menu around your group.':
    [
      'Ein Restaurant im Viertel, das ihr ganz für euch haben könnt. Unsere Teams in Küche und Bar haben vom Polterabend bis zur Produktvorstellung alles begleitet, und das Menü richten wir nach eurer Gruppe.',
      'Un restaurante de barrio que podéis tener para vosotros solos. Nuestros equipos de cocina y barra han atendido desde cenas de ensayo hasta presentaciones de producto, y adaptaremos el menú a vuestro grupo.',
      'Un restaurant de quartier rien que pour vous. Nos équipes de cuisine et de bar ont tout accueilli, du dîner de répétition au lancement de produit, et nous composons le menu autour de votre groupe.',
    ],
  'A calm, well-lit room away from the office, set up the way you like it: boardroom, classroom or a circle of chairs. Fast WiFi, a large screen and plenty of wall to write on.':
    [
      'Ein ruhiger, heller Raum fern vom Büro, eingerichtet, wie ihr ihn braucht: als Sitzungszimmer, Klassenzimmer oder Stuhlkreis. Schnelles WLAN, ein großer Bildschirm und viel Wand zum Beschreiben.',
      'Una sala tranquila y bien iluminada, lejos de la oficina, dispuesta a vuestro gusto: sala de juntas, aula o círculo de sillas. Wifi rápido, pantalla grande y mucha pared donde escribir.',
      'Une salle calme et lumineuse, loin du bureau, installée comme vous l’aimez : conseil, classe ou cercle de chaises. Wi-Fi rapide, grand écran et beaucoup de mur pour écrire.',
    ],
  'A light-filled home with generous rooms that flow into the garden. Film crews love the clean lines and the many angles; families love the long kitchen island. The owners are nearby, never in the way.':
    [
      'Ein lichtdurchflutetes Haus mit großzügigen Räumen, die in den Garten übergehen. Filmteams lieben die klaren Linien und die vielen Blickwinkel, Familien die lange Kücheninsel. Die Eigentümer sind in der Nähe, aber nie im Weg.',
      'Una casa llena de luz, con estancias amplias que se abren al jardín. A los equipos de rodaje les encantan las líneas limpias y los muchos ángulos; a las familias, la larga isla de la cocina. Los dueños están cerca, pero nunca estorban.',
      'Une maison baignée de lumière, aux pièces généreuses ouvertes sur le jardin. Les équipes de tournage aiment les lignes nettes et les nombreux angles ; les familles, le long îlot de cuisine. Les propriétaires sont tout près, jamais dans vos jambes.',
    ],
  'White walls, polished concrete and track lighting that you can point anywhere. The shopfront opens fully to the street, which makes the gallery a favourite for pop-ups, exhibitions and launches.':
    [
      'Weiße Wände, polierter Beton und Schienenlicht, das ihr überallhin richten könnt. Die Ladenfront öffnet sich ganz zur Straße, darum ist die Galerie beliebt für Pop-ups, Ausstellungen und Premieren.',
      'Paredes blancas, hormigón pulido y focos en carril que podéis orientar a cualquier sitio. El escaparate se abre por completo a la calle, por eso la galería es una favorita para pop-ups, exposiciones y presentaciones.',
      'Murs blancs, béton poli et éclairage sur rail à orienter où vous voulez. La vitrine s’ouvre entièrement sur la rue, ce qui fait de la galerie un lieu prisé pour pop-up, expositions et lancements.',
    ],
  'A raw industrial hall with tall ceilings and drive-in access. Load in through the roller door, hang what you need from the trusses, and make as much noise as your event requires.':
    [
      'Eine rohe Industriehalle mit hohen Decken und Zufahrt. Ladet durch das Rolltor ein, hängt an die Träger, was ihr braucht, und macht so viel Lärm, wie euer Event verlangt.',
      'Una nave industrial sin reformar, de techos altos y con acceso para vehículos. Descargad por la puerta enrollable, colgad lo que necesitéis de las cerchas y haced todo el ruido que pida vuestro evento.',
      'Une halle industrielle brute, haute sous plafond et accessible en voiture. Chargez par le rideau métallique, accrochez ce qu’il faut aux poutrelles, et faites autant de bruit que votre événement le demande.',
    ],
  'A walled garden that feels far away from the city. Old trees give shade over the long table, and the paths are level for strollers and wheelchairs. Lights come on by themselves at dusk.':
    [
      'Ein ummauerter Garten, der sich weit weg von der Stadt anfühlt. Alte Bäume geben der langen Tafel Schatten, und die Wege sind eben für Kinderwagen und Rollstühle. In der Dämmerung gehen die Lichter von selbst an.',
      'Un jardín amurallado que parece lejos de la ciudad. Los viejos árboles dan sombra a la larga mesa, y los caminos son llanos para cochecitos y sillas de ruedas. Las luces se encienden solas al anochecer.',
      'Un jardin clos qui semble loin de la ville. De vieux arbres ombragent la longue table, et les allées sont plates pour les poussettes et les fauteuils roulants. Les lumières s’allument seules au crépuscule.',
    ],
  'A small bar with a big heart: dark wood, warm lamps and a proper sound system. The bar comes fully stocked with glasses and ice, and our bartenders know how to keep a party going.':
    [
      'Eine kleine Bar mit großem Herzen: dunkles Holz, warme Lampen und eine richtige Anlage. Gläser und Eis sind reichlich da, und unser Barteam weiß, wie man eine Feier in Gang hält.',
      'Un bar pequeño con un gran corazón: madera oscura, lámparas cálidas y un buen equipo de sonido. La barra está surtida de vasos y hielo, y nuestros camareros saben mantener viva una fiesta.',
      'Un petit bar au grand cœur : bois sombre, lampes chaudes et vraie sonorisation. Le bar est garni de verres et de glace, et nos barmans savent faire durer une fête.',
    ],
  'A treated room with a dead-quiet noise floor, comfortable chairs and cameras that are already framed. Bring your guests and a memory card; everything else is plugged in.':
    [
      'Ein akustisch behandelter, absolut stiller Raum mit bequemen Sesseln und fertig eingerichteten Kameras. Bringt eure Gäste und eine Speicherkarte mit, alles andere ist angeschlossen.',
      'Una sala acondicionada y silenciosa, con sillones cómodos y cámaras ya encuadradas. Traed a vuestros invitados y una tarjeta de memoria; todo lo demás está enchufado.',
      'Une pièce traitée et parfaitement silencieuse, avec des fauteuils confortables et des caméras déjà cadrées. Venez avec vos invités et une carte mémoire ; tout le reste est branché.',
    ],
  'A working kitchen that also looks the part. The island faces the window, so overhead and side shots both get natural light, and there is a second prep area out of the frame.':
    [
      'Eine richtige Küche, die auch gut aussieht. Die Insel steht vor dem Fenster, so haben Aufnahmen von oben wie von der Seite Tageslicht, und außerhalb des Bildes gibt es einen zweiten Arbeitsplatz.',
      'Una cocina de verdad que además luce bien. La isla da a la ventana, así que los planos cenitales y laterales tienen luz natural, y hay una segunda zona de preparación fuera de cuadro.',
      'Une vraie cuisine, qui en a aussi l’allure. L’îlot fait face à la fenêtre : les plans de dessus comme de côté ont la lumière du jour, et un second plan de travail reste hors champ.',
    ],

  'Set-up and clean-up take place within your booked hours, so please plan for both.': [
    'Auf- und Abbau finden in der gebuchten Zeit statt, plant bitte beides ein.',
    'El montaje y la limpieza se hacen dentro de las horas reservadas: tenedlo en cuenta.',
    'L’installation et le rangement se font pendant vos heures réservées : prévoyez les deux.',
  ],
  'Street parking is usually easy after six, and the nearest station is a five-minute walk.': [
    'Nach 18 Uhr findet man meist leicht einen Parkplatz an der Straße, und zur nächsten Station sind es fünf Minuten zu Fuß.',
    'Después de las seis suele ser fácil aparcar en la calle, y la estación más cercana está a cinco minutos a pie.',
    'Après 18 heures, on se gare facilement dans la rue, et la station la plus proche est à cinq minutes à pied.',
  ],
  'Tell us about your plans when you write: we know good caterers, florists and photographers around the corner.':
    [
      'Erzählt uns von euren Plänen, wenn ihr schreibt: Wir kennen gute Caterer, Floristen und Fotografen um die Ecke.',
      'Contadnos vuestros planes al escribir: conocemos buenos servicios de catering, floristas y fotógrafos a la vuelta de la esquina.',
      'Parlez-nous de vos projets en écrivant : nous connaissons de bons traiteurs, fleuristes et photographes au coin de la rue.',
    ],
  'We meet you at the door, show you around and then leave you to it. We are a phone call away throughout.':
    [
      'Wir empfangen euch an der Tür, zeigen euch alles und lassen euch dann machen. Telefonisch sind wir die ganze Zeit erreichbar.',
      'Os recibimos en la puerta, os lo enseñamos todo y os dejamos a vuestro aire. Estamos siempre a una llamada.',
      'Nous vous accueillons à la porte, vous faisons visiter, puis vous laissons faire. Nous restons joignables par téléphone.',
    ],

  'Please leave the space as you found it. No confetti or glitter.': [
    'Bitte hinterlasst den Raum so, wie ihr ihn vorgefunden habt. Kein Konfetti, kein Glitzer.',
    'Dejad el espacio como lo encontrasteis. Nada de confeti ni purpurina.',
    'Laissez le lieu comme vous l’avez trouvé. Ni confettis ni paillettes.',
  ],
  'Music down after 10 pm, please: we like our neighbours.': [
    'Nach 22 Uhr bitte leiser: Wir mögen unsere Nachbarn.',
    'La música, más baja a partir de las 22 h: apreciamos a nuestros vecinos.',
    'Musique moins forte après 22 heures, s’il vous plaît : nous aimons nos voisins.',
  ],
  'No smoking indoors. Shoes off on the white floor.': [
    'Drinnen wird nicht geraucht. Auf dem weißen Boden bitte ohne Schuhe.',
    'No se fuma dentro. En el suelo blanco, sin zapatos.',
    'On ne fume pas à l’intérieur. Sans chaussures sur le sol blanc.',
  ],
  'One camera looks at the front door.': [
    'Eine Kamera ist auf die Haustür gerichtet.',
    'Una cámara enfoca la puerta de entrada.',
    'Une caméra filme la porte d’entrée.',
  ],
  'Everything goes back to its place afterwards.': [
    'Danach kommt alles wieder an seinen Platz.',
    'Después, todo vuelve a su sitio.',
    'Tout retourne à sa place ensuite.',
  ],
  'Two cars fit in front of the entrance.': [
    'Vor dem Eingang haben zwei Autos Platz.',
    'Delante de la entrada caben dos coches.',
    'Deux voitures tiennent devant l’entrée.',
  ],
  'Most streets around us are free after six in the evening.': [
    'In den meisten Straßen ringsum parkt man nach 18 Uhr kostenlos.',
    'En la mayoría de las calles de alrededor se aparca gratis después de las seis.',
    'Dans la plupart des rues voisines, le stationnement est gratuit après 18 heures.',
  ],
  'Six burners, two ovens.': [
    'Sechs Flammen, zwei Öfen.',
    'Seis fuegos, dos hornos.',
    'Six feux, deux fours.',
  ],
  'Round, for eight people each.': [
    'Rund, für je acht Personen.',
    'Redondas, para ocho personas cada una.',
    'Rondes, pour huit personnes chacune.',
  ],
  'With Bluetooth.': ['Mit Bluetooth.', 'Con Bluetooth.', 'Avec Bluetooth.'],
  'Apple boxes': ['Apple Boxes', 'Apple boxes', 'Cubes'],
  'Dance floor': ['Tanzfläche', 'Pista de baile', 'Piste de danse'],
  'Sticky notes': ['Haftnotizen', 'Notas adhesivas', 'Notes adhésives'],

  'Welcome drinks': ['Begrüßungsgetränke', 'Bebidas de bienvenida', 'Boissons de bienvenue'],
  'A glass of sparkling wine or juice.': [
    'Ein Glas Sekt oder Saft.',
    'Una copa de espumoso o un zumo.',
    'Un verre de pétillant ou de jus.',
  ],
  'Mixes, pours and cleans up.': [
    'Mixt, schenkt aus und räumt auf.',
    'Prepara, sirve y recoge.',
    'Prépare, sert et range.',
  ],
  'Balloon arch': ['Ballonbogen', 'Arco de globos', 'Arche de ballons'],
  'Two metres high and three wide, in two colours of your choice, and put up before you arrive.': [
    'Zwei Meter hoch und drei breit, in zwei Farben eurer Wahl, und vor eurer Ankunft aufgebaut.',
    'De dos metros de alto y tres de ancho, en dos colores a elegir, y montado antes de que lleguéis.',
    'Deux mètres de haut et trois de large, en deux couleurs au choix, installée avant votre arrivée.',
  ],
  'Folding chairs': ['Klappstühle', 'Sillas plegables', 'Chaises pliantes'],
  'White, with a padded seat.': [
    'Weiß, mit gepolstertem Sitz.',
    'Blancas, con asiento acolchado.',
    'Blanches, à assise rembourrée.',
  ],
  'Continuous light kit': ['Dauerlichtset', 'Kit de luz continua', 'Kit de lumière continue'],
  'Three heads with softboxes.': [
    'Drei Leuchten mit Softboxen.',
    'Tres focos con ventanas de luz.',
    'Trois têtes avec boîtes à lumière.',
  ],
  'Studio assistant': ['Studioassistenz', 'Asistente de estudio', 'Assistant de studio'],
  'Knows every stand and socket.': [
    'Kennt jedes Stativ und jede Steckdose.',
    'Conoce cada soporte y cada enchufe.',
    'Connaît chaque pied et chaque prise.',
  ],
  'Coffee and pastries': ['Kaffee und Gebäck', 'Café y bollería', 'Café et viennoiseries'],
  'Refilled through the morning.': [
    'Wird den ganzen Vormittag nachgefüllt.',
    'Se repone durante toda la mañana.',
    'Réapprovisionné toute la matinée.',
  ],
  'Sticky notes, markers and paper.': [
    'Haftnotizen, Stifte und Papier.',
    'Notas adhesivas, rotuladores y papel.',
    'Notes adhésives, feutres et papier.',
  ],
  'Menu credit': ['Menüguthaben', 'Crédito para el menú', 'Crédit menu'],
  'To spend on food and drinks.': [
    'Für Speisen und Getränke.',
    'Para gastar en comida y bebida.',
    'À dépenser en repas et boissons.',
  ],
  'Service team': ['Serviceteam', 'Equipo de sala', 'Équipe de service'],
  'Serves your guests throughout.': [
    'Bedient eure Gäste die ganze Zeit.',
    'Atiende a vuestros invitados en todo momento.',
    'Sert vos invités du début à la fin.',
  ],
  Delivery: ['Lieferung', 'Entrega', 'Livraison'],
}
