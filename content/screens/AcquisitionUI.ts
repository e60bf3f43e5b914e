import { call, Label, ref } from "../../engine";
import { AcquisitionUI } from "../../game/UIPrefabs/AcquisitionUI";
import { icon } from "../kit/icons";
import { burst, ticket } from "../kit/ui";
import { group, Thing, thing } from "../scene/thing";
import { anywhere, anywhereNote } from "./anywhere";
import { text } from "./parts";
import { veil } from "./popupShell";

const amount = text("amount", "", {
	size: 92,
	color: "#ffb320",
	outline: { color: 0xffffff, width: 14 },
}).at(0, -190);

export default new Thing("AcquisitionUI")
	.fillsScreen()
	.with(AcquisitionUI, { label: ref(amount, Label) })
	.holding(
		veil(225),
		group(
			"pop_bd",
			thing("burst", burst(700)),
			text("title", "恭喜获得", { size: 84, color: "#ff7a3d", outline: { color: 0xffffff, width: 14 } }).at(
				0,
				330,
			),
			thing("hint", icon("light-bulb", 240)).hidden(),
			thing("key", ticket(300)).hidden(),
			thing("tickt_1", icon("unlocked", 240)).hidden(),
			thing("tickt_2", icon("unlocked", 240))
				.holding(thing("shine", icon("sparkles", 130)).at(120, 90))
				.hidden(),
			amount,
			anywhereNote().at(0, -420),
		),
		anywhere("bg", call("", AcquisitionUI, "clickCloseBtn")),
	);
