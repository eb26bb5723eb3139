/*
 * Browser journeys for boards: joining, commenting, renaming, sharing, copying and deleting them,
 * saving spaces to them, and moving between a board, its map and the list of spaces. The tests act
 * on the pages of one or two users and compare the result on screen with `server.state`, which all
 * pages of a test share. Covered screens can stay in the document with the same test ids, so
 * several tests narrow their locators to visible elements. Menus and sheets move as they open,
 * hence the calls of `waitUntilStable` before some of the presses.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { createBoard } from '../server/seed/boards'
import { waitUntilStable, byId, checkScreen, followLink, keepToasts, startApp, until } from './app'

test('a group plans on one board, and its owner stays in charge', async () => {
  const { openPhone, server } = await startApp()
  const link = 'boards/board-1-shared'

  // This page stays open to the end of the test, where it still shows the board after its owner
  // has deleted it.
  const theo = await openPhone({ user: 'host-1', link: `${link}?project_invite_id=invite-theo` })
  const likes = byId(theo, 'numberOfLikesLbl').first()
  await theo.getByText("Join Maya's board").waitFor()
  await byId(theo, 'joinBoardBtn').click()
  await byId(theo, 'joinBoardBtn').waitFor({ state: 'hidden' })
  await byId(theo, 'collaboratorCntr').nth(2).waitFor()
  await byId(theo, 'likeListingBtn').first().click()
  await likes.getByText('2').waitFor()
  await byId(theo, 'commentListingBtn').first().click()
  await checkScreen(theo)
  const field = byId(theo, 'addCommentTxt')
  await field.click()
  await waitUntilStable(theo, field)
  // 900 characters, enough for many lines, so that the end of the comment would lie behind the
  // field if the list didn't scroll.
  await field.fill('Nice. '.repeat(150))
  await byId(theo, 'sendMessageBtn').click()
  await byId(theo, 'boardsCommentsBottomSheetTitle').getByText('3 comments').waitFor()
  // The whole comment is visible above the field.
  await until(async () => {
    // `y` grows downwards, so the comment's lower edge may not be below the field's upper one. A
    // comment at 100 with a height of 300 ends at 400 and passes if the field starts at 420.
    const comment = await theo.getByText('Nice. Nice.').last().boundingBox()
    return comment!.y + comment!.height <= (await field.boundingBox())!.y
  })
  await byId(theo, 'boardsCommentsBottomSheetCloseBtn').click()

  const maya = await openPhone({ user: 'guest-1', link })
  const menu = async (item: string) => {
    await byId(maya, 'threeDotsBtn').last().click()
    await maya.getByText(item, { exact: true }).click()
  }
  await maya.getByText('3 comments').waitFor()
  await checkScreen(maya)
  // What gets the focus by Tab is scrolled clear of the map button.
  await byId(maya, 'dislikeListingBtn').first().focus()
  await maya.keyboard.press('Tab')
  // Measures whatever Tab has moved the focus to, not the dislike button it came from.
  const bottom = await maya.evaluate(() => document.activeElement!.getBoundingClientRect().bottom)
  const mapButton = (await byId(maya, 'mapBtn').last().boundingBox())!
  assert.ok(bottom <= mapButton.y)
  await menu('Edit board details')
  await maya.getByText('Add date').click()
  await maya.getByRole('heading', { name: 'Select date' }).waitFor()
  // Leaves only the choice of a date. The form underneath stays open, and the name is filled in
  // there.
  await maya.goBack()
  await byId(maya, 'nameInput').fill('Summer night')
  await byId(maya, 'saveAddBtn').last().click()
  await byId(maya, 'boardTitle').getByText('Summer night').waitFor()

  await maya.getByLabel('Share board').last().click()
  await byId(maya, 'addCollaboratorsBtn').click()
  // Typed key by key, because the space and the comma each end an entry. This gives one valid
  // address and the invalid entry 'bad', which has to go before the form is saved.
  await byId(maya, 'enterEmailInput').pressSequentially('ann@example.com bad,')
  await maya.getByText('Remove invalid emails before sending').waitFor()
  await maya.getByLabel('Remove bad').click()
  await checkScreen(maya)
  await byId(maya, 'saveAddBtn').last().click()
  await maya.getByText('Collaborator added').waitFor()
  // A Map keeps the order of insertion, so the last invite is the one just sent.
  assert.equal([...server.state.boardInvites.values()].at(-1)?.email, 'ann@example.com')
  await maya.goBack()

  await menu('Delete board')
  await byId(maya, 'deleteThisBoardBtn').click()
  await maya.getByText('board deleted').waitFor()
  await byId(theo, 'threeDotsBtn').last().click()
  await theo.getByText('Duplicate board').click()
  await theo.getByText('This board no longer exists.').first().waitFor()
  // The full list of names shows two things: the shared board is gone, and the attempt to
  // duplicate it has left no copy behind.
  assert.deepEqual(
    server.state.boards.map(({ name }) => name),
    ['Spring lookbook'],
  )
})

test('a space is saved to a board, taken off it and put back', async () => {
  const { openPhone, server } = await startApp()
  // The 'View' and 'Undo' buttons pressed below belong to toasts, which therefore have to stay.
  const page = await openPhone({ user: 'guest-1', prepare: keepToasts })
  const saved = () =>
    server.state.attachments.filter(({ project_id }) => project_id === 'board-2').length

  // Toggles the second board in the sheet and closes the sheet by a click near the top of the
  // screen. The same steps thus save a space or remove it, depending on whether the box was
  // ticked.
  const tick = async () => {
    const board = byId(page, 'boardItemCheckbox').nth(1)
    await waitUntilStable(page, board)
    await board.press(' ')
    await page.mouse.click(195, 60)
  }
  await byId(page, 'favoriteBtn').first().click()
  await tick()
  await page.getByText('Saved to Spring lookbook').waitFor()
  assert.equal(saved(), 1)
  await page.getByText('View', { exact: true }).click()

  const board = byId(page, 'boardContentCnt').last()
  await board.getByTestId('favoriteBtn').click()
  await tick()
  await page.getByText('Removed from Spring lookbook').waitFor()
  await page.getByText('No saved listings yet').waitFor()
  await page.getByText('Undo', { exact: true }).click()
  const heart = board.getByTestId('favoriteBtn')
  await heart.waitFor()
  // The space has to be on the board once after Undo: neither lost nor attached twice.
  assert.equal(saved(), 1)
  await heart.click()
  await tick()
  await page.getByText('No saved listings yet').waitFor()
  // After a reload the removal can't be undone, so it is sent.
  await page.reload()
  // Polled, because the request may reach the server only some time after the reload.
  await until(() => saved() === 0)
})

test('the last of many boards can be reached by the mouse wheel and by the Tab key', async () => {
  const { openPhone, server } = await startApp()
  // Added before the page opens, so that its first load already includes them.
  for (let i = 1; i <= 10; i++)
    server.state.boards.push(createBoard({ name: `Board ${i}`, created_by_sso_id: 'guest-1' }))
  const page = await openPhone({ user: 'guest-1' })
  // Without `exact`, a name such as 'Board 1' would match 'Board 10' as well.
  const board = (name: string) => page.getByRole('checkbox', { name, exact: true })
  // Functions, so that each way of scrolling runs in its turn, on a sheet that has just been
  // opened.
  const scrolls = [
    () => page.mouse.wheel(0, 2000),
    async () => {
      await board('Board 9').focus()
      await page.keyboard.press('Tab')
    },
  ]
  for (const scroll of scrolls) {
    await byId(page, 'favoriteBtn').first().click()
    await waitUntilStable(page, board('Spring lookbook'))
    // The wheel scrolls what is under the pointer, so it has to be over the list of boards first.
    await page.mouse.move(195, 650)
    await scroll()
    await waitUntilStable(page, board('Board 10'))
    await page.mouse.click(195, 60)
    // The sheet has to be gone before the next round presses the heart behind it.
    await board('Board 10').waitFor({ state: 'hidden' })
  }
})

test('unsent text on a board stays while another board is open above it', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1', link: 'boards/board-1-shared' })
  const shown = (id: string) => byId(page, id).filter({ visible: true })
  // Only types the name and doesn't save it. The text stays unsent in the form, which is the state
  // this test needs.
  async function rename(name: string) {
    await shown('threeDotsBtn').click()
    await page.getByText('Edit board details').click()
    await shown('nameInput').fill(name)
  }

  await shown('commentListingBtn').first().click()
  await shown('addCommentTxt').fill('Too dark')
  await followLink(page, 'boards/board-2-shared')
  await shown('boardTitle').getByText('Spring lookbook').waitFor()
  await page.goBack()
  await shown('addCommentTxt').getByText('Too dark').waitFor()
  // Back works on the board as soon as its comments start to close.
  await shown('boardsCommentsBottomSheetCloseBtn').evaluate((button: HTMLElement) => {
    // Both calls run in one go inside the browser. As two separate Playwright steps they would
    // leave the sheet time to finish closing.
    button.click()
    history.back()
  })
  await shown('boardContainer').first().click()

  await rename('Winter birthday')
  await followLink(page, 'boards/board-2-shared')
  await shown('boardTitle').getByText('Spring lookbook').waitFor()
  await rename('Autumn lookbook')
  // Two steps back: the first closes the form on the second board, the next leaves that board.
  await page.goBack()
  await page.goBack()
  await shown('nameInput').waitFor()
  // Each board's form keeps its own text: 'Autumn lookbook', typed on the other board, must not
  // appear here.
  assert.equal(await shown('nameInput').inputValue(), 'Winter birthday')
})

test('the header of a board stays in view when a keyboard opens for a comment', async () => {
  const { openPhone } = await startApp()
  const page = await openPhone({ user: 'guest-1' })
  const shown = (id: string) => byId(page, id).filter({ visible: true })
  await page.getByRole('tab', { name: 'Boards' }).click()
  await shown('boardContainer').first().click()
  await page.getByRole('tablist').waitFor({ state: 'hidden' })
  await shown('commentListingBtn').first().click()
  const field = shown('addCommentTxt')
  await field.click()
  // No on-screen keyboard opens in an automated browser, so a lower viewport takes its place.
  await page.setViewportSize({ width: 390, height: 480 })
  await waitUntilStable(page, field)
  // As browsers do when the keyboard opens.
  await field.evaluate((element) => element.scrollIntoView({ block: 'center' }))
  const menu = await shown('threeDotsBtn').boundingBox()
  // A negative `y` means that the header has been pushed out at the top: at -40 the menu would be
  // 40 pixels above the screen.
  assert.ok(menu!.y >= 0, `The menu is at ${menu!.y}`)
})

test('a board from a link leads to its copy and back, and to a list of spaces', async () => {
  const { openPhone } = await startApp()
  const link = 'boards/board-1-shared'
  const page = await openPhone({ user: 'guest-1', link, prepare: keepToasts })
  const visible = (id: string) => byId(page, id).filter({ visible: true })
  await visible('threeDotsBtn').click()
  const copy = page.getByText('Duplicate board')
  await waitUntilStable(page, copy)
  await copy.click()
  await page.getByText('View', { exact: true }).click()
  // The toast stays open, and would cover the buttons below.
  const toast = page.getByText('Copy of Rooftop birthday duplicated')
  const { x, y } = (await toast.boundingBox())!
  // Swipes the toast away to the right, from 5 pixels inside its corner over a distance of 195.
  // The five steps produce moves in between, as a finger would.
  await page.mouse.move(x + 5, y + 5)
  await page.mouse.down()
  await page.mouse.move(x + 200, y + 5, { steps: 5 })
  await page.mouse.up()
  await toast.waitFor({ state: 'detached' })
  await page.getByText('Copy of Rooftop birthday').filter({ visible: true }).first().waitFor()
  await page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last().click()
  // The copy looks like its original, so the address is what tells that Back has reached the board
  // from the link.
  await page.waitForURL(`**/${link}`)

  // The browser's Back and the arrow both lead from the map to the board.
  const arrow = page.getByRole('button', { name: 'Go back' }).filter({ visible: true }).last()
  for (const goBack of [() => page.goBack(), () => arrow.click()]) {
    await visible('mapBtn').click()
    // Back must not be used before the map has replaced the board, or it could leave the board
    // instead.
    await visible('boardContentCnt').waitFor({ state: 'detached' })
    await goBack()
    await visible('findMoreSpacesBtn').waitFor()
  }
  await visible('findMoreSpacesBtn').click()
  await visible('mapBtn').click()
  // The list stays in the document under the map, but inert. After the link has led to the board
  // again, the spaces have to open as a visible list, not as the map left here.
  await page.locator('[inert]').getByTestId('listingLowTouchZone').first().waitFor()
  await followLink(page, link)
  await visible('findMoreSpacesBtn').click()
  await visible('listingLowTouchZone').first().click()
  await byId(page, 'listingTitleLbl').waitFor()
})

test("a space on a board's map leads back there, and the map to the list", async () => {
  const { openPhone } = await startApp()
  // The empty link opens the start screen, from which the board is reached through its tab. The
  // other one opens the board directly, with no such screens before it.
  for (const link of ['', 'boards/board-1-shared']) {
    const page = await openPhone({ user: 'guest-1', link })
    const visible = (id: string) => byId(page, id).filter({ visible: true })
    if (!link) {
      await page.getByRole('tab', { name: 'Boards' }).click()
      await visible('boardContainer').first().click()
    }
    await visible('mapBtn').click()
    const map = visible('mapCntr')
    // Matches pins whose whole text is a price, such as $85 or $1,200.
    const pin = map.getByText(/^\$[\d,]+$/)
    await pin.first().click()
    const card = byId(map, 'listingCardCnt')
    await card.click({ position: { x: 100, y: 100 } })
    await byId(page, 'listingTitleLbl').waitFor()
    await page.goBack()
    await card.waitFor()
    // After the return from the listing the card is still open on the map. Two steps lead from
    // there to the board: past the card, then past the map.
    await page.goBack()
    await page.goBack()
    await visible('findMoreSpacesBtn').waitFor()
  }
})
