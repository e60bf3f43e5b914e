import { startPage } from "../engine/web";
import { startGame } from "./app";
import { loadFont } from "./font";
import { open } from "./open";

/** Milliseconds. */
const FONT_PATIENCE = 1000;

const font = loadFont();
// The game fetches what it needs while the page is being set up.
const starting = startPage();
startGame();
const wait = document.getElementById("wait");
const page = await starting.catch((error) => {
	if (wait) wait.textContent = "这个浏览器画不出游戏，换一个试试吧";
	throw error;
});
// Texts that change their letters under the player's eyes look broken; a slow network isn't waited for.
await Promise.race([font, new Promise((done) => setTimeout(done, FONT_PATIENCE))]);
wait?.remove();

// "?picture=NAME" goes straight to the screen, popup or level of that name.
await open(new URLSearchParams(location.search).get("picture") ?? "SelectUI");
await font;
await page.markReady();
