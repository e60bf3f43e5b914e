import { startPage } from "../engine/web";
import { startGame } from "./app";
import { loadFont } from "./font";
import { open } from "./open";

const font = loadFont();
const page = await startPage();
startGame();

// "?picture=NAME" goes straight to the screen, popup or level of that name.
await open(new URLSearchParams(location.search).get("picture") ?? "SelectUI");
await font;
await page.markReady();
