import { call, ref } from "../../engine";
import { PausePopup } from "../../game/scripts/screens/PausePopup";
import { recommended } from "./otherGames";
import { button, round, text, videoSign } from "./parts";
import { popup } from "./popupShell";

const SIZE = { width: 380, height: 104, size: 42 };
const skip = button("btn1", "跳过本关", call("", PausePopup, "clicJumBtn"), {
	...SIZE,
	look: "green",
	sign: videoSign("ad").at(-130, 4),
});
const replay = button("btn3", "重新开始", call("", PausePopup, "clickReplayBtn"), {
	...SIZE,
	look: "secondary",
});

export default popup(
	"PausePopup",
	PausePopup,
	{
		title: "暂停游戏",
		height: 820,
		settings: { btn1: ref(skip), btn3: ref(replay) },
		beside: [recommended.at(0, -540)],
	},
	button("btn2", "继续游戏", call("", PausePopup, "clickCloseBtn"), SIZE).at(0, 200),
	skip.at(0, 76),
	replay.at(0, -48),
	round("btn_back", "home", call("", PausePopup, "clickHomeBtn"), 104).at(0, -180),
	text("note", "返回后本关卡进度 将不会保存！", { width: 520, size: 28, color: "#8a5a34" }).at(0, -290),
);
