/*
 * Removes the noise of a path-traced picture. Debian's Blender is built without a denoiser.
 *
 * Two halves of the samples come in: their difference tells how noisy each place is, and each half
 * is averaged with weights taken from the other, so that noise can't confirm itself. Surface colour
 * is divided out first and multiplied in again last, which keeps textures sharp.
 *
 * Input: int width, int height, then float planes: light of half A and B (rgb each), surface colour
 * of half A and B (rgb each), normal (xyz), depth. Output: float rgb planes.
 */
#include <math.h>
#include <stdio.h>
#include <stdlib.h>
#include <string.h>

static int W, H;
static size_t N;

static void blur(float *image, float *scratch, int radius) {
#pragma omp parallel for schedule(static)
  for (int y = 0; y < H; y++) {
    float *row = image + (size_t)y * W, *out = scratch + (size_t)y * W, sum = 0;
    for (int x = -radius; x <= radius; x++) sum += row[x < 0 ? 0 : x >= W ? W - 1 : x];
    for (int x = 0; x < W; x++) {
      out[x] = sum / (2 * radius + 1);
      int in = x + radius + 1, gone = x - radius;
      sum += row[in >= W ? W - 1 : in] - row[gone < 0 ? 0 : gone];
    }
  }
#pragma omp parallel for schedule(static)
  for (int x = 0; x < W; x++) {
    float sum = 0;
    for (int y = -radius; y <= radius; y++) sum += scratch[(size_t)(y < 0 ? 0 : y >= H ? H - 1 : y) * W + x];
    for (int y = 0; y < H; y++) {
      image[(size_t)y * W + x] = sum / (2 * radius + 1);
      int in = y + radius + 1, gone = y - radius;
      sum += scratch[(size_t)(in >= H ? H - 1 : in) * W + x] - scratch[(size_t)(gone < 0 ? 0 : gone) * W + x];
    }
  }
}

/* Single pixels far brighter than all around them are paths that hit a lamp by luck. */
static void removeFireflies(float *half[3]) {
  float *light = malloc(N * sizeof(float));
  for (size_t i = 0; i < N; i++) light[i] = half[0][i] + half[1][i] + half[2][i];
#pragma omp parallel for
  for (int y = 1; y < H - 1; y++)
    for (int x = 1; x < W - 1; x++) {
      size_t p = (size_t)y * W + x;
      float first = 0, second = 0, third = 0;
      for (int dy = -1; dy <= 1; dy++)
        for (int dx = -1; dx <= 1; dx++) {
          if (!dx && !dy) continue;
          float v = light[p + dy * W + dx];
          if (v > first) third = second, second = first, first = v;
          else if (v > second) third = second, second = v;
          else if (v > third) third = v;
        }
      float most = third * 1.2f + 1e-3f;
      if (light[p] > most)
        for (int c = 0; c < 3; c++) half[c][p] *= most / light[p];
    }
  free(light);
}

/* Glass shows now this surface, now that: evens out the places where the two halves disagree. */
static void settleSurface(float *a[3], float *b[3], float *scratch) {
  float *noise = malloc(N * sizeof(float)), *settled[3];
  for (size_t i = 0; i < N; i++) {
    noise[i] = 0;
    for (int c = 0; c < 3; c++) noise[i] += (a[c][i] - b[c][i]) * (a[c][i] - b[c][i]) / 6;
  }
  blur(noise, scratch, 1);
  for (int c = 0; c < 3; c++) {
    settled[c] = malloc(N * sizeof(float));
    for (size_t i = 0; i < N; i++) a[c][i] = (a[c][i] + b[c][i]) / 2;
  }
#pragma omp parallel for schedule(dynamic, 8)
  for (int y = 0; y < H; y++)
    for (int x = 0; x < W; x++) {
      size_t p = (size_t)y * W + x;
      float sum[3] = {0, 0, 0}, total = 0;
      int reach = noise[p] > 1e-5f ? 4 : 0;
      for (int qy = y - reach; qy <= y + reach; qy++)
        for (int qx = x - reach; qx <= x + reach; qx++) {
          if (qx < 0 || qy < 0 || qx >= W || qy >= H) continue;
          size_t q = (size_t)qy * W + qx;
          float far = 0;
          for (int c = 0; c < 3; c++) far += (a[c][p] - a[c][q]) * (a[c][p] - a[c][q]) / 3;
          float weight = expf(-far / (1e-5f + 2.5f * noise[p]));
          total += weight;
          for (int c = 0; c < 3; c++) sum[c] += weight * a[c][q];
        }
      for (int c = 0; c < 3; c++) settled[c][p] = sum[c] / total;
    }
  for (int c = 0; c < 3; c++) {
    memcpy(a[c], settled[c], N * sizeof(float));
    free(settled[c]);
  }
  free(noise);
}

int main(int argc, char **argv) {
  float strength = argc > 3 ? atof(argv[3]) : 0.65f;
  int reach = argc > 4 ? atoi(argv[4]) : 9;
  FILE *in = fopen(argv[1], "rb");
  if (!in || fread(&W, 4, 1, in) != 1 || fread(&H, 4, 1, in) != 1) return 1;
  N = (size_t)W * H;
  float *plane[16];
  for (int i = 0; i < 16; i++) {
    plane[i] = malloc(N * sizeof(float));
    if (fread(plane[i], sizeof(float), N, in) != N) return 1;
  }
  fclose(in);
  float **a = plane, **b = plane + 3, **surface = plane + 6, **normal = plane + 12, *depth = plane[15];
  removeFireflies(a);
  removeFireflies(b);
  float *scratch = malloc(N * sizeof(float)), *noise[3], *out[2][3], *total[2];
  settleSurface(surface, plane + 9, scratch);
  for (int c = 0; c < 3; c++)
    for (size_t i = 0; i < N; i++) {
      surface[c][i] = fmaxf(surface[c][i], 0) + 0.02f;
      a[c][i] /= surface[c][i];
      b[c][i] /= surface[c][i];
    }

  for (int c = 0; c < 3; c++) {
    noise[c] = malloc(N * sizeof(float));
    for (size_t i = 0; i < N; i++) {
      float d = a[c][i] - b[c][i];
      noise[c][i] = d * d * 0.5f;
    }
    blur(noise[c], scratch, 2);
    blur(noise[c], scratch, 1);
  }
  for (int h = 0; h < 2; h++) {
    total[h] = calloc(N, sizeof(float));
    for (int c = 0; c < 3; c++) out[h][c] = calloc(N, sizeof(float));
  }

  enum { TILE = 48, PATCH = 2 };
  int across = (W + TILE - 1) / TILE, down = (H + TILE - 1) / TILE;
#pragma omp parallel for schedule(dynamic)
  for (int tile = 0; tile < across * down; tile++) {
    int x0 = tile % across * TILE, y0 = tile / across * TILE;
    int x1 = x0 + TILE > W ? W : x0 + TILE, y1 = y0 + TILE > H ? H : y0 + TILE;
    enum { SIDE = TILE + 2 * PATCH };
    static _Thread_local float far[2][SIDE][SIDE], row[2][SIDE][TILE];
    for (int oy = -reach; oy <= reach; oy++)
      for (int ox = -reach; ox <= reach; ox++) {
        for (int y = y0 - PATCH; y < y1 + PATCH; y++)
          for (int x = x0 - PATCH; x < x1 + PATCH; x++) {
            int px = x < 0 ? 0 : x >= W ? W - 1 : x, py = y < 0 ? 0 : y >= H ? H - 1 : y;
            int qx = px + ox, qy = py + oy;
            qx = qx < 0 ? 0 : qx >= W ? W - 1 : qx;
            qy = qy < 0 ? 0 : qy >= H ? H - 1 : qy;
            size_t p = (size_t)py * W + px, q = (size_t)qy * W + qx;
            float da = 0, db = 0;
            for (int c = 0; c < 3; c++) {
              float vp = noise[c][p], vq = noise[c][q], least = vp < vq ? vp : vq;
              float scale = 1.0f / (1e-4f + strength * strength * (vp + vq));
              float ea = a[c][p] - a[c][q], eb = b[c][p] - b[c][q];
              da += (ea * ea - (vp + least)) * scale;
              db += (eb * eb - (vp + least)) * scale;
            }
            far[0][y - y0 + PATCH][x - x0 + PATCH] = da;
            far[1][y - y0 + PATCH][x - x0 + PATCH] = db;
          }
        for (int h = 0; h < 2; h++)
          for (int y = 0; y < y1 - y0 + 2 * PATCH; y++)
            for (int x = 0; x < x1 - x0; x++) {
              float sum = 0;
              for (int k = 0; k <= 2 * PATCH; k++) sum += far[h][y][x + k];
              row[h][y][x] = sum;
            }
        for (int y = y0; y < y1; y++)
          for (int x = x0; x < x1; x++) {
            int qx = x + ox, qy = y + oy;
            if (qx < 0 || qy < 0 || qx >= W || qy >= H) continue;
            size_t p = (size_t)y * W + x, q = (size_t)qy * W + qx;
            float n = 0, s = 0;
            for (int c = 0; c < 3; c++) {
              float dn = normal[c][p] - normal[c][q], ds = surface[c][p] - surface[c][q];
              n += dn * dn;
              s += ds * ds;
            }
            float dz = fabsf(depth[p] - depth[q]) / (0.02f * depth[p] + 0.01f * (abs(ox) + abs(oy)) * depth[p] + 1e-3f);
            float shape = n * 12 + s * 6 + dz * dz * 0.5f;
            if (shape > 8) continue;
            for (int h = 0; h < 2; h++) {
              float sum = 0;
              for (int k = 0; k <= 2 * PATCH; k++) sum += row[h][y - y0 + k][x - x0];
              sum /= 3 * (2 * PATCH + 1) * (2 * PATCH + 1);
              float weight = expf(-(sum > 0 ? sum : 0) - shape);
              float **source = h ? a : b;
              total[h][p] += weight;
              for (int c = 0; c < 3; c++) out[h][c][p] += weight * source[c][q];
            }
          }
      }
  }

  FILE *result = fopen(argv[2], "wb");
  for (int c = 0; c < 3; c++) {
    for (size_t i = 0; i < N; i++)
      out[0][c][i] = 0.5f * surface[c][i] * (out[0][c][i] / total[0][i] + out[1][c][i] / total[1][i]);
    fwrite(out[0][c], sizeof(float), N, result);
  }
  fclose(result);
  return 0;
}
