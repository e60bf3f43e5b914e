import { Level4192 } from "../../game/subLevelCode4/Level4192";
import { cheer, hit, shiver, shock, sneak, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { alley, livingRoom } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";
import { group, thing } from "../scene/thing";

const hose = picture(
	"hose",
	100,
	100,
	() =>
		line("M50 22A28 28 0 1 1 22 50A28 28 0 0 1 50 22H84", "#2fa7a0", 13) +
		line("M50 38A12 12 0 1 1 38 50", "#4fc9b0", 9) +
		box(78, 10, 20, 24, "#f5b730", 4),
);

/** A nest on a twig, with somebody at home. */
const nest = picture(
	"nest",
	100,
	100,
	() =>
		line("M4 12H96", "#9a6238", 9) +
		shape("M50 10Q90 24 84 58T50 96T16 58T50 10z", "#f5b730") +
		line("M20 42Q50 54 80 42M18 62Q50 74 82 62", "#d98f1f", 6) +
		disc(50, 76, 9, "#5a3a1c"),
);

/** What strength the thief has left. */
const strength = (found: number) =>
	picture(
		`strength ${found}`,
		50,
		316,
		() =>
			box(0, 0, 50, 316, "#ffffff", 18) +
			box(8, 8 + found * 37, 34, 300 - found * 37, found > 5 ? "#ffb545" : "#f0464d", 12),
	);

export default level(Level4192, () => ({
	row: {
		configId: 4192,
		levelName: "逃离坏人",
		title: "小偷进屋了！用屋里的东西，把他累趴下",
		time: 120,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	thumb: cover("ninja", { beside: "high-heeled-shoe" }),
	...itemScene(Level4192, {
		place: livingRoom({ without: ["sofa"] }),
		things: (acts) => [
			stages("wenduji_1", 8, strength).at(330, 60).hidden(),
			person(
				"4192_2",
				"ninja",
				{ clothes: "sporty", top: "black" },
				{ ...acts("4192_2"), idle: sneak },
				{ ggx: { shoes: "red" } },
			)
				.at(170, -250)
				.hidden(),
			person("4192_3", "girl", { clothes: "frock", top: "pink" }, { ...acts("4192_3"), "4192_11": cheer() })
				.at(-170, -250)
				.hidden(),
			thing("bg1", alley()),
			group(
				"4192_1",
				person("follower", "ninja", { clothes: "sporty", top: "black" }, { idle: sneak })
					.at(-220, -250)
					.scaled(0.8),
				person("walker", "girl", { clothes: "frock", top: "pink" }, { idle: walk }).at(130, -270),
			),
		],
		tray: {},
		onto: ["4192_2", "4192_3"],
		items: {
			xz: { look: "package", hint: "纸箱扣头上，谁也看不见", says: "快递！收件人：坏蛋。请签收！" },
			xsy: { look: "lotion-bottle", hint: "洗手液挤地上", says: "地上这么滑，你练过溜冰吗？" },
			sg: {
				look: hose,
				plays: shiver({ face: "shocked" }),
				hint: "用水管给他洗个澡",
				says: [["4192_2", "别冲！我上个月才洗过澡！"]],
			},
			st: {
				look: "flashlight",
				plays: hit({ thing: icon("flashlight") }),
				hint: "手电筒，照他的眼睛",
				says: "笑一个！这张照片给警察叔叔。",
			},
			mfw: { look: nest, hint: "树枝上的蜂窝，交给他保管", says: "它们说，你很甜。" },
			lz: { look: "hot-pepper", hint: "请他吃根辣椒", says: "不辣的！……我是说，对辣椒来说。" },
			ggx: {
				look: "high-heeled-shoe",
				hint: "穿上高跟鞋，看他怎么跑",
				says: "四十二码，正好！跑两步我看看？",
			},
			bk: { look: "ice", hint: "冰块放进他的衣领", says: "冷静，冷静，再冷静一点。" },
			jg: { look: "peanuts", plays: shock, says: [["4192_2", "谢谢招待！吃饱了，力气又回来了！"]] },
			gz: { look: "beverage-box", plays: shock, says: [["4192_2", "冰镇的！你真是个好人！再来一箱？"]] },
		},
		voices: { "4192_2": "man", "4192_3": "girl", walker: "girl" },
		lines: {
			1: ["walker", "那个人跟了我三条街……还踩我的影子！"],
			2: ["4192_3", "他进屋了！快，让他一点力气都不剩！"],
			11: ["4192_2", "我投降！我去自首，那里能坐下！"],
		},
	}),
}));
