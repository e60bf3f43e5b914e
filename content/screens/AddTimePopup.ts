import { call, Label, ref } from "../../engine";
import { AddTimePopup } from "../../game/scripts/screens/AddTimePopup";
import { clock, ui } from "../kit/ui";
import { thing } from "../scene/thing";
import { button, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const seconds = text("timelabel", "", { width: 110, size: 60, color: ui.accent });

export default popup(
	"AddTimePopup",
	AddTimePopup,
	{ title: "增加时长", height: 640, settings: { timelabel: ref(seconds, Label) } },
	thing("clock", clock(170)).at(0, 110),
	text("before", "观看视频增加", { width: 250, size: 38 }).at(-122, -30),
	seconds.at(62, -30),
	text("after", "秒时长", { width: 130, size: 38 }).at(185, -30),
	button("btn1", "加时", call("", AddTimePopup, "clickAddTimeBtn"), {
		width: 330,
		height: 110,
		size: 46,
		sign: videoSign("ad").at(-95, 4),
	}).at(0, -190),
);
