import { actFor } from "../../game/scripts/frames/give/itemTable";
import { Level4050 } from "../../game/subLevelCode4/Level4050";
import {
	adore,
	cheer,
	cry,
	drink,
	eat,
	type Face,
	greet,
	handsOn,
	laugh,
	motion,
	rage,
	shake,
	shock,
	sweat,
	swing,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { nursery } from "../kit/places";
import { box, hang, line, picture, times } from "../kit/shapes";
import { board, windowFrame } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4050, () => {
	/** Both look at what they hold behind their backs all day. */
	const caught = (side: "left" | "right") => sweat({ thing: icon("mobile-phone", 130), side });
	/** Either of them takes the tile, and either the die. */
	const plays = {
		[actFor("4050_8", "mahjong")]: laugh({ thing: icon("mahjong-red-dragon", 130) }),
		[actFor("4050_8", "dice")]: laugh({ thing: icon("game-die", 130) }),
	};
	/** Each wants him on her side. */
	const tugs = (side: "left" | "right", face: Face) =>
		motion(1.2, { side, face }, (share, _, length) => {
			const sway = (side === "left" ? -1 : 1) * swing(share, length, 1.2);
			return {
				handR: [110 + 4 * sway, 48],
				handL: [72, 42],
				lean: 9 - 2 * sway,
				head: -5,
				legL: -14,
				legR: 12,
				clings: true,
			};
		});
	/** They have him by both wrists. */
	const isTugged = motion(1.2, { face: "worried" }, (share, _, length) => {
		const sway = swing(share, length, 1.2);
		return {
			up: 44,
			handL: [150, 100],
			handR: [150, 100],
			tilt: 3 * sway,
			x: 4 * sway,
			legL: -16,
			legR: 16,
			clings: true,
		};
	});
	/** What the other grandmother has brought. */
	const LUNCH = picture(
		"box of dumplings",
		130,
		100,
		() =>
			times(3, (i) => hang(icon("dumpling", 62), 29 + i * 36, 36 - (i % 2) * 8)) +
			box(4, 46, 122, 50, "#d8574f", 12) +
			box(4, 46, 122, 12, "#f08a7a", 6) +
			box(52, 66, 26, 10, "#ffd9a0", 5),
	);

	/** Somebody has played with it, and can't get out. */
	const TANGLED = picture("cat in a ball of wool", 130, 136, () => {
		const [tail, cat, wool] = [
			line("M104 112Q134 96 116 66Q110 54 120 46", "#f2a03a", 12),
			hang(icon("cat-face", 72), 62, 38),
			hang(icon("yarn", 88), 62, 92),
		];
		return tail + cat + wool;
	});

	return {
		row: {
			configId: 4050,
			levelName: "奶奶外婆抢孙子",
			title: "“宝宝最喜欢我！”\n让两位老人家别吵了",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4050, {
			place: nursery({ only: [], wall: "#f3efe2" }),
			things: (acts) => [
				motto("一碗水端平", "wood"),
				thing("", windowFrame({ width: 260, height: 190 })).at(0, 420),
				thing("", board({ width: 260 })).at(0, 212),
				area("shelf", 0, 262, 260, 100),
				thing("lajitong", LUNCH).at(-62, 262),
				person(
					"baobao",
					"baby",
					{ clothes: "tshirt", top: "yellow", build: "tiny" },
					{ ...acts("baobao"), idle: isTugged, "4050_12": cheer({ thing: icon("mobile-phone", 150) }) },
				)
					.at(0, -200)
					.scaled(1.6),
				person(
					"popo",
					"old-woman",
					{ clothes: "robe", top: "purple" },
					{
						...acts("popo"),
						...plays,
						idle: handsOn(tugs("right", "straining"), { left: [-128, -28], right: [-98, -32] }),
						"4050_13": shock(),
						"4050_14": rage(),
						"4050_15": caught("left"),
					},
					{ weijin: { wears: scarf() }, glasses: { hat: overHead(icon("glasses", 120)) } },
				)
					.at(-222, -260)
					.scaled(1.22),
				person(
					"waipo",
					"woman-white-hair",
					{ clothes: "frock", top: "teal" },
					{
						...acts("waipo"),
						...plays,
						idle: handsOn(tugs("left", "angry"), { left: [98, -32], right: [128, -28] }),
						"4050_13": shock(),
						"4050_14": rage(),
						"4050_15": caught("right"),
					},
					{ weijin: { wears: scarf() } },
				)
					.at(222, -260)
					.scaled(1.22),
				thing("ppkoudai", icon("red-envelope", 90)).at(-222, -138),
				moving("maoxian", TANGLED, { idle: shake({ length: 0.5 }) }).at(0, -292),
				thing("mao", icon("cat", 120)).at(0, -225).hidden(),
			],
			tray: { columns: 5, cell: 98 },
			speaker: "popo",
			items: {
				glasses: {
					look: "glasses",
					plays: shock,
					hint: "奶奶看不清对面是谁",
					says: "原来是亲家母！我还以为在照镜子！",
				},
				maoxian: { by: "tap" },
				jiandao: { look: "scissors", onto: "maoxian" },
				mao: {
					by: "tap",
					plays: laugh({ thing: icon("cat", 110) }),
					hint: "毛线球在动？剪开，抱走它",
					says: [["baobao", "喵！……咯咯咯！"]],
				},
				lajitong: {
					by: "tap",
					plays: eat({ thing: icon("dumpling", 110) }),
					hint: "外婆气得没吃午饭，打开饭盒",
					says: [["waipo", "亲家包的饺子？……再来十个。"]],
				},
				scarf: {
					look: "scarf",
					plays: adore,
					hint: "外婆围着的，送给奶奶",
					says: "给我织的？！哎呀，真暖和。",
				},
				television: {
					look: "television",
					onto: ["waipo", "popo", "shelf"],
					lands: { at: [54, 268], size: 108 },
					plays: laugh,
					hint: "外婆追的剧开始了",
					says: [["waipo", "等等！先看完这集再吵。"]],
				},
				ppkoudai: {
					by: "tap",
					plays: laugh({ thing: icon("red-envelope", 110) }),
					hint: "围上围巾，奶奶口袋里露出什么？",
					says: [["popo", "回礼！本来是给宝宝的，宝宝不认钱。"]],
				},
				ppshuiyi: {
					look: "lotion-bottle",
					plays: adore,
					hint: "吵久了，嗓子和脸都干",
					says: [["waipo", "越吵皱纹越多，不吵了，抹一点。"]],
				},
				mahjong: {
					look: "mahjong-red-dragon",
					onto: ["popo", "waipo"],
					hint: "两位都缺牌友：一人一样",
					says: "红中！……三缺一啊，亲家母！",
				},
				dice: { look: "game-die", onto: ["waipo", "popo"] },
				babyBottle: {
					look: "baby-bottle",
					plays: drink,
					hint: "其实宝宝只是饿了",
					says: [["baobao", "咕咚咕咚……嗝。"]],
				},
				shexiangji: {
					look: "camera",
					plays: greet,
					hint: "来，三个人一起",
					says: [["baobao", "（我先笑，你们随意）"]],
				},
				medal: {
					look: "1st-place-medal",
					plays: cry,
					says: [["popo", "宝宝，第一名发给谁？说！快说！"]],
				},
			},
			voices: { popo: "oldWoman", waipo: "oldWoman", baobao: "baby", maoxian: "ghost" },
			lines: {
				1: ["waipo", "他第一句，肯定叫“外婆”！"],
				13: ["baobao", "手……手……手机！"],
				14: ["popo", "他第一句……是“手机”？！"],
				16: ["waipo", "……他这是跟谁学的？"],
				25: ["popo", "猫出来了！点它，看它选谁！"],
				26: ["popo", "她倒有围巾！我脖子还凉着呢！"],
				17: ["popo", "我不稀罕，给别人去！"],
				18: ["waipo", "给我？我才不要！"],
				20: ["popo", "第一名是我！可别问宝宝，他一急就哭！"],
				21: ["waipo", "我才是第一！别逼宝宝选，他会哭的！"],
				24: ["popo", "让宝宝发第一名？两边都拉他，他准哭！"],
				22: ["baobao", "（一个人怎么打牌？还差个牌友！）"],
				19: ["maoxian", "喵呜！（越扯越紧）"],
				23: ["popo", "给猫？它自己有奶奶！"],
				15: ["waipo", "你吓着他了！都怪你！"],
			},
		}),
	};
});
