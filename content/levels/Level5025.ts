import { Level5025 } from "../../game/subLevelCode5/clickFindLevels";
import { classroom } from "../kit/places";
import { board } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { clickScene, sought } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5025, () => ({
	row: {
		configId: 5025,
		levelName: "怀旧上课",
		title: "1977年，第一节课。谁的书包装了未来？找出12样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	thumb: cover("school", { beside: "abacus" }),
	...clickScene(Level5025, {
		place: classroom({ wall: "#e9dcc0", only: [] }),
		things: [
			put("mantelpiece-clock", -270, 482, 62),
			put("world-map", -143, 482, 62),
			sought("投影仪", "film-projector", 5, 482, 62),
			put("bell", 134, 482, 62),
			put("calendar", 264, 482, 62),
			thing("board1", board({ width: 700 })).at(0, 299),
			put("books", -270, 345, 74),
			sought("3D眼镜", "goggles", -134, 345, 74),
			put("abacus", 9, 345, 74),
			put("globe-showing-asia-australia", 145, 345, 74),
			put("scroll", 263, 345, 74),
			thing("board2", board({ width: 700 })).at(0, 164),
			put("potted-plant", -279, 212, 78),
			sought("触摸屏", "television", -137, 212, 78),
			put("trophy", -1, 212, 78),
			sought("无线网", "wireless", 135, 212, 78),
			put("flute", 274, 212, 78),
			thing("board3", board({ width: 700 })).at(0, 36),
			put("umbrella", -279, 84, 78),
			put("broom", -168, 84, 78),
			sought("打印机", "printer", -51, 84, 78),
			put("basket", 65, 84, 78),
			put("bucket", 177, 84, 78),
			sought("空调", "snowflake", 280, 84, 78),
			person("p1", "woman", { clothes: "tunic", top: "navy" }).at(-278, -192).scaled(0.62),
			person("p2", "boy", { top: "white", build: "small" }).at(-86, -192).scaled(0.84),
			person("p3", "girl", { top: "red", build: "small" }).at(102, -192).scaled(0.84),
			person("p4", "boy", { top: "green", build: "small" }).at(292, -192).scaled(0.84),
			put("pencil", -182, -49, 74),
			sought("翻译机", "mobile-phone", 5, -61, 74, 16),
			put("notebook", 197, -58, 74),
			put("crayon", -294, -226, 74),
			sought("计算机", "laptop", -190, -240, 74),
			put("straight-ruler", -100, -225, 74),
			put("scissors", -4, -221, 74),
			sought("修正带", "adhesive-bandage", 102, -234, 74),
			put("triangular-ruler", 196, -215, 74, -10),
			put("memo", 284, -217, 74),
			put("yo-yo", -304, -313, 64),
			sought("滑板车", "kick-scooter", -211, -327, 64, -10),
			put("roasted-sweet-potato", -135, -324, 64, -10),
			put("soap", -47, -326, 64),
			sought("口罩", "face-with-medical-mask", 47, -322, 64),
			put("frog", 137, -306, 64, 16),
			sought("机器人", "robot", 221, -327, 64, 16),
			put("candy", 296, -322, 64, -10),
		],
	}),
}));
