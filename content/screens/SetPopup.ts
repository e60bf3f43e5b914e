import { Button, call, Label, type MethodName, ref, Sprite, Toggle, ToggleGroup } from "../../engine";
import { SetPopup } from "../../game/scripts/screens/SetPopup";
import { icon } from "../kit/icons";
import { box } from "../kit/shapes";
import { slot, toggle, ui } from "../kit/ui";
import { drawing } from "../kit/ui/drawing";
import { group, Thing, thing } from "../scene/thing";
import { levelOrdering } from "./levelOrdering";
import { button, text } from "./parts";
import { popup } from "./popupShell";

const press = (method: MethodName<SetPopup>) => call("", SetPopup, method);
const SWITCH = { width: 136, height: 72 };
const SWITCHES = [false, true].map((isOn) => toggle(isOn, SWITCH.width, SWITCH.height));

/** A row with a switch; the whole row can be pressed. */
const row = (name: string, sign: Thing, words: string, method: MethodName<SetPopup>): Thing =>
	thing(`${name}Row`, slot(500, 120))
		.with(Button, { handlers: [press(method)], pressScale: 0.97 })
		.holding(
			sign.at(-188, 0),
			text("words", words, { width: 170, size: 42, align: "left" }).at(-50, 0),
			thing(name, SWITCHES[1]).at(162, 0),
		);

// ---- developers' rows, below the panel

const developer = (
	name: string,
	words: string,
	method: MethodName<SetPopup>,
	x: number,
	y: number,
	label?: string,
): Thing =>
	button(name, words, press(method), { width: 320, height: 80, look: "secondary", size: 30, label })
		.at(x, y)
		.hidden();

const choice = (name: string, words: string, x: number): Thing => {
	const dot = (color: string) => drawing("dot", 36, 36, () => box(0, 0, 36, 36, color, 18));
	const mark = thing("mark", dot(ui.orange)).at(-56, 0).scaled(0.7);
	return new Thing(name)
		.at(x, 0)
		.size(160, 80)
		.with(Toggle, { handlers: [press("clickSettlement")], mark: ref(mark) })
		.holding(
			thing("place", dot(ui.white)).at(-56, 0),
			mark,
			text("words", words, { size: 32, color: "#ffffff" }).at(16, 0),
		);
};

const settlement = group(
	"Settlement",
	new Thing("choices")
		.with(ToggleGroup)
		.holding(choice("toggle1", "默认", -60), choice("toggle2", "胜利", 110), choice("toggle3", "失败", 280)),
	text("title", "结算调整", { width: 160, size: 32, color: "#ffffff" }).at(-240, 0),
).at(0, -620);

export default popup(
	"SetPopup",
	SetPopup,
	{
		title: "设置",
		height: 560,
		settings: {
			musicBd: ref("music", Sprite),
			soundBd: ref("sound", Sprite),
			bdSpriteFrames: SWITCHES,
			openIdLabel: ref("openId", Label),
			copyBtnNode: ref("copy"),
			labelEmail: ref("email", Label),
			jumpBtnNode: ref("jumpBtn"),
			aiBtnNode: ref("aiBtn"),
			rePlayBtnNode: ref("rePlayBtn"),
			levelPlaceBtn: ref("levelPlaceBtn"),
			sortBtn: ref("sortBtn"),
			Settlement: ref(settlement),
			sortNode: ref(levelOrdering),
		},
		beside: [levelOrdering],
	},
	row("music", thing("sign", icon("musical-notes", 66)), "音乐", "clickMusicBtn").at(0, 60),
	row("sound", thing("sign", icon("loudspeaker", 66)), "音效", "clickSoundBtn").at(0, -80),
	text("openId", "", { width: 360, size: 26, color: "#8a5a34" }).at(-60, -198).hidden(),
	button("copy", "复制", press("clickCopyBtn"), { width: 120, height: 72, look: "secondary", size: 28 })
		.at(196, -198)
		.hidden(),
	text("email", "", { width: 500, size: 26, color: "#8a5a34" }).at(0, -198),
	developer("jumpBtn", "开启自动跳关", "clickJumpBtn", -170, -360, "jumpLabel"),
	developer("aiBtn", "开启AI自动玩游戏", "clickAiBtn", 170, -360),
	developer("rePlayBtn", "开启关卡内重玩", "clickRePlayBtn", -170, -450),
	developer("levelPlaceBtn", "开启展示关卡位置", "clickLevelPlaceBtn", 170, -450),
	developer("sortBtn", "关卡排序", "showSort", -170, -540),
	settlement,
);
