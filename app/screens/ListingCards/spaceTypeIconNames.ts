/**
 * Maps venue types to icon names. The table is written the other way round, from an icon to its
 * types, because many types share one; it is turned over once, when the module loads. For example,
 * `pub` in the list of `Brewery20` becomes the entry `pub: 'Brewery20'`. The lists are split at
 * single spaces, so a double space would add an empty type. A type listed under two icons keeps
 * the later one.
 */
const iconOfTypes: Record<string, string> = {
  Storefront20:
    'bakery commercial_kitchen cooking_school culinary_space juice_bar tea_bar theater_in_a_convention_center',
  DrinkAlcoholic20:
    'bar bar_lounge bar_in_a_country_club bar_in_a_hotel bar_in_a_motel dive_bar music_bar night_club parlor rock_bar sports_bar tavern',
  Brewery20: 'beer_garden beer_hall brewery cider_house pub tap_room tasting_room',
  Stage20:
    'theater entertainment_venue music_venue performance_space black_box_theater performance_hall auditorium cbd_lounge stage concert_venue dance_club community_theater jazz_club comedy_club amphitheater cabaret_theater',
  Restaurant20:
    'bistro brasserie diner dining_hall food_hall pizzeria restaurant restaurant_in_a_hotel restaurant_in_a_motel restaurant_lounge restaurant_patio yacht_club_restaurat',
  Coffee20: 'cafe coffee_shop coffeehouse',
  Winebar20: 'cellar_room wine_bar wine_cellar',
  CocktailBar20: 'cocktail_bar cocktail_lounge speakeasy tiki_bar whiskey_bar',
  Distillery20: 'distillery saloon',
  BarFood20: 'gastropub',
  MicSong20: 'karaoke_bar',
  TableSetting20: 'private_dining_room',
  Winery20: 'vineyard winery',
}

/** The icon of each venue type; a few types have none. */
export const spaceTypeIconNames: Record<string, string | undefined> = Object.fromEntries(
  Object.entries(iconOfTypes).flatMap(([icon, types]) =>
    types.split(' ').map((type) => [type, icon]),
  ),
)
