import { FONT, loadFont } from "./font";
import { iconBody } from "./kit/icons";

// Stands in until the game's own start is here.
await loadFont();
document.body.innerHTML = `<p style="font: 48px '${FONT}'; color: #7a4a21; text-align: center">你好啊</p>
<svg viewBox="0 0 32 32" style="display: block; width: 200px; margin: auto">${iconBody("cooked-rice")}</svg>`;
document.documentElement.dataset.ready = "1";
