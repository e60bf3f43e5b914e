import { Align, Button } from "../../engine";
import { Thing } from "../scene/thing";
import { type Press, text } from "./parts";

/** A press on any place of the screen, for popups that only show something. */
export function anywhere(name: string, press: Press): Thing {
	return new Thing(name).with(Align, { fill: true }).with(Button, { handlers: [press], pressScale: 1 });
}

/** Says so. */
export const anywhereNote = (): Thing =>
	text("note", "点击任意区域关闭", {
		width: 500,
		size: 32,
		color: "#fff3df",
		outline: { color: 0x4a2a14, width: 8 },
	});
