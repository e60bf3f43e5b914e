import { Level4005 } from "../../game/subLevelCode4/Level4005";
import { officialHat } from "../kit/court";
import { cheer, eat, laugh, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { door, fridge, giftBox, plant } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const red = { width: 250, height: 420, color: "#d8433a" };
/** A lock less for each lucky word. */
const gate = (found: number) =>
	picture(
		`gate ${found}`,
		250,
		420,
		() =>
			markup(door({ ...red, open: found === 10 })) +
			times(10 - found, (i) => hang(icon("locked", 62), i % 2 ? 182 : 68, 56 + Math.floor(i / 2) * 74)),
	);
const tank = (whole: boolean) =>
	picture(`tank ${whole}`, 190, 150, () =>
		whole
			? box(4, 10, 182, 132, "#bfe8f8", 14) +
				box(4, 44, 182, 98, "#7fcdea", 12) +
				line("M20 140h150", "#d8c08a", 14)
			: shape("M4 150L20 96L50 130L80 104L110 138L150 100L186 150z", "#bfe8f8"),
	);
const shards = picture(
	"shards",
	92,
	92,
	() =>
		shape("M8 84L24 30L44 70z", "#9fdcf2") +
		shape("M40 86L56 14L74 78z", "#bfe8f8") +
		shape("M68 86L80 46L90 84z", "#7fcdea"),
);
const fu = (name: string, color: string) =>
	picture(
		`lucky ${name}`,
		92,
		92,
		() => at(46, 46, box(-32, -32, 64, 64, color, 4), 1, 45) + hang(icon("sparkles", 46), 46, 46),
	);
const pomegranate = picture(
	"pomegranate",
	92,
	92,
	() =>
		shape("M36 4l10 12l10 -12l4 20H32z", "#c2342c") +
		disc(46, 54, 34, "#e2503f") +
		oval(50, 56, 18, 22, "#ffd9c9") +
		times(6, (i) => disc(43 + (i % 2) * 14, 44 + Math.floor(i / 2) * 12, 5, "#d02a4a")),
);
const hairBun = icon("yarn", 92);

export default level(Level4005, () => ({
	row: {
		configId: 4005,
		levelName: "新年第一道门",
		title: "新年的大门有十道锁！\n谐音对了才开",
		time: 240,
		tipType: "E",
	},
	...itemScene(Level4005, {
		place: courtyard({ only: ["wall"] }),
		things: () => [
			stages("men", 10, gate).at(0, -130),
			thing("", icon("red-paper-lantern", 130)).at(-200, 330),
			thing("", icon("red-paper-lantern", 130)).at(200, 330),
			twoLooks(
				"bing_xiang",
				fridge({ width: 130, height: 270 }),
				fridge({ width: 130, height: 270, open: true }),
			).at(-300, 20),
			thing("", plant({ width: 150, height: 260 })).at(300, 10),
			twoLooks("yu_gang", tank(true), tank(false)).at(-270, -215),
			twoLooks(
				"cha_ji",
				giftBox({ width: 140, height: 120 }),
				giftBox({ width: 140, height: 120, open: true }),
			).at(290, -215),
			animal("ji", "rooster", { size: 130 }, { "4005_4": eat }).at(-150, -388),
			animal("gou", "dog", { size: 150 }, {}, { gou_yifu: { wears: icon("red-envelope", 60) } }).at(
				-285,
				-392,
			),
			person("nai_nai", "old-woman", { clothes: "tunic", top: "purple" }, { laughs: laugh })
				.at(160, -270)
				.scaled(0.72),
			person("girl", "girl", { clothes: "tunic", top: "red", trim: "gold" }, { "4005_2": cheer })
				.at(-60, -270)
				.scaled(0.78),
			person(
				"cai_shen_2",
				"man-beard",
				{ clothes: "robe", top: "red", trim: "gold", holds: icon("money-bag", 130), hat: officialHat },
				{ idle: wave },
			)
				.at(60, -300)
				.scaled(0.85)
				.hidden(),
		],
		tray: { columns: 6, cell: 92 },
		onto: ["girl", "men"],
		speaker: "girl",
		items: {
			yu_1: {
				look: "fish",
				at: [-270, -210],
				hint: "鱼缸里那条，跃一跃",
				says: "鱼跃龙门！它说门槛有点高。",
			},
			yu_2: {
				look: "tropical-fish",
				at: [-250, -215],
				hint: "把金色颜料倒进鱼缸",
				says: "金鱼满塘，金玉满堂！",
			},
			ji_xiang: {
				look: "pile-of-poo",
				at: [-60, -345],
				hint: "冰箱里的白菜，喂一口鸡",
				says: "鸡……翔？吉祥！别闻，心意到了。",
			},
			sui_pian: {
				look: shards,
				at: [-200, -245],
				hint: "鱼都拿走了，鱼缸往下一推",
				says: "碎碎平安，岁岁平安！",
			},
			gou_yifu: {
				look: "red-envelope",
				at: [-285, -325],
				hint: "狗狗身上也有一个福",
				says: "五个福，五福临门！狗狗也算一个！",
			},
			fudai: {
				look: fu("bag", "#f5b730"),
				at: [290, -220],
				hint: "点开那个盒子",
				says: "五福临门，齐了！门都挤不下！",
			},
			xu_fu_ji: { look: fu("sweets", "#ff7aa5"), says: "五福临门，齐啦！" },
			fu_1: { look: fu("one", "#e23b3b"), says: "五福临门，一个不少！" },
			fu_2: { look: fu("two", "#ff8a3d"), says: "五福到齐，门口有点堵！" },
			gao_dian: { look: "shortcake", hint: "想升职，先吃口糕", says: "步步糕升！我先升一口。" },
			shiliu: {
				look: pomegranate,
				at: [300, 70],
				hint: "盆栽上结的，籽最多",
				says: "多子多福！……吐籽吐到明年。",
			},
			nainaiTu: {
				look: hairBun,
				at: [160, 10],
				hint: "奶奶头上有“发”，往上一拨",
				says: [["nai_nai", "恭喜“发”财！……头有点凉。"]],
			},
			bai_cai: {
				look: "leafy-green",
				at: [-300, 40],
				hint: "冰箱里的，谐音是“百财”",
				says: "白菜，百财！一斤两块，财不贵。",
			},
			xi: {
				look: "two-hearts",
				at: [300, 60],
				hint: "摘了石榴，盆栽上还藏着成双成对的",
				says: "双喜临门！门开啦！",
			},
			"ran_liao>yu_gang": { look: "lotion-bottle" },
			"bai_cai>ji": {},
			yu_gang: { by: "down" },
			cha_ji: { by: "tap" },
			bing_xiang: { by: "tap" },
			men: { by: "tap" },
			nai_nai: { by: "up", says: [["nai_nai", "哎哟！别动，我的“发”！"]] },
		},
		voices: { girl: "girl", men: "monster", nai_nai: "oldWoman", cai_shen_2: "oldMan" },
		lines: {
			1: ["girl", "财神住在门里！怎么才开门？"],
			13: ["cai_shen_2", "可算开了！我被锁了三天，厕所在哪儿？"],
			14: ["girl", "不对不对。点点大门，问它要哪一句！"],
			15: ["girl", "鱼还在里面呢，别推！"],
			16: ["nai_nai", "还没轮到我，我先嗑会儿瓜子。"],
			17: ["girl", "……财神，先给红包再上厕所！"],
			21: ["men", "第一道：鱼跃龙门！"],
			22: ["men", "第二道：金玉满堂！"],
			23: ["men", "第三道：吉祥如意！"],
			24: ["men", "第四道：岁岁平安！"],
			25: ["men", "第五道：五福临门！"],
			26: ["men", "第六道：步步高升！"],
			27: ["men", "第七道：多子多福！"],
			28: ["men", "第八道：恭喜发财！"],
			29: ["men", "第九道：百财聚来！"],
			30: ["men", "最后一道：双喜临门！"],
		},
	}),
}));
