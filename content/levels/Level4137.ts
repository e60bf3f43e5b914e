import { Level4137 } from "../../game/subLevelCode4/Level4137";
import { nod, shock, sweat, think } from "../kit/figures";
import { icon, iconBody } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, line, oval, picture } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

const [WIDE, HIGH] = [270, 300];
/** What the suspect's picture is made of, each in its place. */
const PARTS: Readonly<Record<string, () => string>> = {
	wdh: () =>
		oval(95, 62, 24, 60, "#f7f0ea") +
		oval(175, 62, 24, 60, "#f7f0ea") +
		oval(95, 66, 11, 42, "#ffb3c0") +
		oval(175, 66, 11, 42, "#ffb3c0"),
	xrz: () =>
		disc(98, 165, 15, "#c8303a") +
		disc(172, 165, 15, "#c8303a") +
		disc(102, 160, 5, "#ffffff") +
		disc(176, 160, 5, "#ffffff"),
	wdb: () =>
		box(110, 212, 50, 42, "#b59f95", 7) +
		box(114, 216, 20, 34, "#ffffff", 4) +
		box(136, 216, 20, 34, "#ffffff", 4),
	dzh: () => line("M80 205L30 192M80 214L28 218M190 205L240 192M190 214L242 218", "#7d6f6a", 5),
	lj: () => at(180, 214, iconBody("carrot"), 2.6),
};
const partPicture = (name: string) => picture(`part ${name}`, WIDE, HIGH, PARTS[name]);
/** A part by itself. */
const cutOut = (name: string, x: number, y: number, width: number, height: number) =>
	picture(`cut out ${name}`, width, height, () => at(-x, -y, PARTS[name]()));
const face = picture(
	"somebody's face",
	WIDE,
	HIGH,
	() =>
		box(0, 0, WIDE, HIGH, "#fff7e4", 16) +
		oval(135, 188, 92, 84, "#e3d8d0") +
		oval(135, 204, 12, 8, "#e58a97"),
);

export default level(Level4137, () => ({
	row: {
		configId: 4137,
		levelName: "菜园里的贼",
		title: "昨晚谁偷吃了菜？\n先问六位目击者，再拼出他的样子",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4137, {
		place: farm({ only: [], time: "night" }),
		things: () => [
			thing("hetiguai", face).at(0, 330).hidden(),
			Object.keys(PARTS).map((name) => thing(`${name} there`, partPicture(name)).at(0, 330).hidden()),
			animal("xianrenzhang", "cactus", { size: 170 }, {}).at(-270, 0),
			animal("dazuihua", "sunflower", { size: 180 }, {}).at(-100, 40),
			animal("wandou", "pea-pod", { size: 160 }, {}).at(100, 0),
			animal("huo", "garlic", { size: 160 }, {}).at(270, 30),
			animal("bing", "mushroom", { size: 160 }, {}).at(-270, -260),
			animal("lijiao", "hot-pepper", { size: 160 }, {}).at(296, -215),
			person(
				"daifu",
				"man-detective",
				{ clothes: "suit", top: "brown" },
				{ idle: think(), "4137_1": shock() },
			)
				.at(-80, -310)
				.scaled(0.8),
			animal(
				"xiongshou",
				"rabbit",
				{ size: 200 },
				{ idle: nod({ thing: icon("memo") }), "4137_2": sweat({ thing: icon("carrot") }) },
			).at(78, -300),
		],
		tray: { columns: 5, cell: 112 },
		onto: "hetiguai",
		items: {
			xianrenzhang: {
				by: "tap",
				hint: "浑身是刺的那位",
				says: [
					["xianrenzhang", "他蹦过来，坐在我身上……又蹦走了。"],
					["daifu", "会蹦！记下来。"],
				],
			},
			dazuihua: {
				by: "tap",
				hint: "脸最大的那位",
				says: [
					["dazuihua", "我只看太阳。不过影子上有两只长耳朵！"],
					["daifu", "长耳朵！记下来。"],
				],
			},
			wandou: {
				by: "tap",
				hint: "一家五口住一起的",
				says: [
					["wandou", "红眼睛！我们五个都看见了！"],
					["daifu", "熬夜的人。记下来。"],
				],
			},
			huo: {
				by: "tap",
				hint: "大家都嫌他口气重",
				says: [
					["huo", "他咬我一口，哭了。门牙好大！"],
					["daifu", "门牙大。记下来。"],
				],
			},
			bing: {
				by: "tap",
				hint: "打着伞的那位",
				says: [
					["bing", "他的胡子扫到我了，好痒。"],
					["daifu", "有胡子？年纪不小。"],
				],
			},
			lijiao: {
				by: "tap",
				hint: "脾气火爆的那位",
				says: [
					["lijiao", "他不吃我！他只吃胡萝卜！"],
					["daifu", "挑食！线索够了。"],
				],
			},
			wdh: { look: cutOut("wdh", 62, 0, 146, 124), hint: "把五张线索拼到画像上" },
			xrz: { look: cutOut("xrz", 80, 148, 110, 36) },
			wdb: { look: cutOut("wdb", 108, 210, 54, 46) },
			dzh: { look: cutOut("dzh", 24, 186, 222, 38) },
			lj: { look: cutOut("lj", 180, 212, 86, 88) },
		},
		voices: {
			daifu: "man",
			xiongshou: "animal",
			xianrenzhang: "man",
			dazuihua: "woman",
			wandou: "boy",
			huo: "oldMan",
			bing: "girl",
			lijiao: "man",
		},
		lines: {
			1: ["daifu", "助手，跟紧我！我们来问问目击者。"],
			14: ["daifu", "来，拼一下他的样子！"],
			17: ["daifu", "这张脸……好面熟啊。助手，你认识吗？"],
			18: ["xiongshou", "不、不认识！……嗝。"],
		},
	}),
}));
