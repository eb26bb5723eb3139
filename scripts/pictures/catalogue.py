"""Lists the models of the unpacked furniture libraries. A model's number is its index in the list."""
import json
import os
import re


def models(library, folder, properties):
    entries = {}
    for line in open(properties, encoding='latin-1'):
        field = re.match(r'\s*(\w+)#(\d+)\s*=(.*)', line)
        if field:
            entries.setdefault(int(field[2]), {})[field[1]] = field[3].strip()
    for _, entry in sorted(entries.items()):
        if 'model' in entry:
            yield {
                'lib': library,
                'name': entry.get('name'),
                'icon': folder + entry['icon'],
                'model': folder + entry['model'],
                'w': float(entry['width']),
                'd': float(entry['depth']),
                'h': float(entry['height']),
                'rot': entry.get('modelRotation'),
                'creator': entry.get('creator'),
            }


found = []
for name in sorted(os.listdir('f')):
    found += models(name, f'f/{name}', f'f/{name}/PluginFurnitureCatalog.properties')
found += models('eTeks', 'jar', 'jar/com/eteks/sweethome3d/io/DefaultFurnitureCatalog.properties')
print(json.dumps(found, indent=0))
