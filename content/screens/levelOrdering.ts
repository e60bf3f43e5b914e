import {
	Align,
	Blocker,
	Button,
	call,
	Label,
	Layout,
	type MethodName,
	type NodeSpec,
	RichText,
	ref,
	ScrollView,
	Slider,
} from "../../engine";
import { DragItem } from "../../game/scripts/screens/DragItem";
import { LevelOrdering } from "../../game/scripts/screens/LevelOrdering";
import { levelRow } from "../../game/scripts/screens/levelRow";
import { panel, progressFill, sliderKnob, slot, ui } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { button, round, scrolling, text } from "./parts";
import { veil } from "./popupShell";

const ROW = { width: 580, height: 96 };
const WINDOW = 900;

const press = (method: MethodName<LevelOrdering>) => call("sort", LevelOrdering, method);

const row = (name: string, ...more: NodeSpec[]): Thing =>
	new Thing(name)
		.size(ROW.width, ROW.height)
		.with(levelRow, {
			id: ref("id", Label),
			LevelName: ref("LevelName", Label),
			page: ref("page", Label),
			bg: ref("bg"),
		})
		.holding(
			thing("bg", slot(ROW.width, ROW.height - 4)),
			text("id", "", { width: 60, size: 28 }).at(-246, 0),
			text("LevelName", "", { width: 320, size: 28 }).at(-44, 0),
			text("page", "", { width: 50, size: 28 }).at(150, 0),
			...more,
		);

const item = row(
	"Item",
	button("delete", "删除", call("", levelRow, "confirmDelete"), { width: 96, height: 72, size: 28 }).at(
		230,
		0,
	),
).with(Button, { handlers: [call("", levelRow, "take")], pressScale: 1 });

const rows = new Thing("content")
	.size(ROW.width, 0)
	.anchor(0.5, 1)
	.at(0, WINDOW / 2)
	.with(Layout, { kind: "column", grow: true });
const list = scrolling("list", ROW.width, WINDOW, rows).at(-26, -10);

const knob = thing("handle", sliderKnob(48)).turned(180);
const slider = new Thing("Slider")
	.size(48, WINDOW)
	.at(304, -10)
	// It begins at the top, as the list does.
	.turned(180)
	.with(Slider, { vertical: true, handle: ref(knob), handlers: [press("moveContent")] })
	.holding(thing("track", progressFill(WINDOW, 14)).turned(-90), knob);

/** Asks before something is lost. */
const question = (
	name: string,
	words: Thing,
	yes: [string, MethodName<LevelOrdering>],
	no: MethodName<LevelOrdering>,
) =>
	new Thing(name)
		.hidden()
		.holding(
			veil(),
			thing("panel", panel(600, 420)),
			words,
			button("yes", yes[0], press(yes[1]), { width: 220 }).at(-130, -120),
			button("no", "取消", press(no), { width: 220, look: "secondary" }).at(130, -120),
		);

const asked = (text: string, size: number) =>
	new Thing("text")
		.size(520, 210)
		.at(0, 60)
		.tinted(ui.text)
		.with(RichText, { text, size, wrap: true, shrink: true, outline: { color: 0x5a3418, width: 3 } });
const warning = asked("", 32);
const progress = text("progress", "加载中。。。", { size: 40, color: "#ffffff" });

/** The developers' panel that puts levels into another order. */
export const levelOrdering: Thing = new Thing("sort")
	.with(Align, { fill: true })
	.with(Blocker)
	.with(LevelOrdering, {
		Item: item,
		content: ref(rows),
		scroll: ref(list, ScrollView),
		slider: ref(slider, Slider),
		dragItem: ref("dragItem"),
		mask: ref("mask"),
		progress: ref(progress, Label),
		mask2: ref("mask2"),
		question: ref(warning, RichText),
		clearMask: ref("clearMask"),
	})
	.hidden()
	.holding(
		thing("panel", panel(740, 1180)),
		list,
		slider,
		button("ClearButton", "重置顺序", press("showClearMask"), {
			width: 240,
			height: 84,
			look: "secondary",
		}).at(0, 510),
		round("close", "close", press("Close")).at(310, 520),
		row("dragItem")
			.with(DragItem, { levelOrdering: ref("sort", LevelOrdering) })
			.hidden(),
		new Thing("mask").with(Align, { fill: true }).with(Blocker).holding(veil(), progress),
		question("mask2", warning, ["删除", "delete"], "cancel"),
		question(
			"clearMask",
			asked("<color=#0fffff>确定重置关卡吗？</color>", 40),
			["重置", "clearData"],
			"cancelClearData",
		),
	);
